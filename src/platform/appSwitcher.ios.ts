import { enableAppSwitcherProtectionAsync } from 'expo-screen-capture';

/** Blurs the app's preview in the iOS app switcher. */
export const hideInAppSwitcher = () => enableAppSwitcherProtectionAsync(1);
