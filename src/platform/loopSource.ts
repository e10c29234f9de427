import { os } from './os';

/** Source of a looping video. Without a cache, Android downloads it again for each run. */
export const loopSource = (uri: string) => ({ uri, useCaching: os === 'android' });
