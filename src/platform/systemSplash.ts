import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** The system's splash screen, until the app's first render. Browsers have none. */
export const systemSplash = {
  keep: () => void preventAutoHideAsync().catch(() => {}),
  hide: hideAsync,
};
