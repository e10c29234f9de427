import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** What the phone itself shows until the app has something to draw. In the browser there is none. */
export const systemSplash = {
  keep: () => void preventAutoHideAsync().catch(() => {}),
  hide: hideAsync,
};
