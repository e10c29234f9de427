import { laterActions } from '../../../core/store/laterActions';

const withGifts = laterActions(() => import('../gifts/gifts'));

/** Loads the gift code on demand, for callers outside the gift pages. */
export const loadGifts = () => withGifts((code) => code.loadGifts());
