import { enableAppSwitcherProtectionAsync } from 'expo-screen-capture';

/** The phone keeps a picture of each app that is left: of this one a blurred one. */
export const hideInAppSwitcher = () => enableAppSwitcherProtectionAsync(1);
