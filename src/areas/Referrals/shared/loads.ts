import { laterActions } from '../../../core/store/laterActions';

const withGifts = laterActions(() => import('../gifts/gifts'));

/** For where no page of gifts is open. */
export const loadGifts = () => withGifts((code) => code.loadGifts());
