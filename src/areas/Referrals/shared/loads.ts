import { lazyActions } from '../../../core/store/lazyActions';

const withGifts = lazyActions(() => import('../gifts/gifts'));

/** Loads the gift code on demand, for callers outside the gift pages. */
export const loadGifts = () => withGifts((code) => code.loadGifts());
