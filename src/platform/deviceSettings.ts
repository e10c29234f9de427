import { Linking } from 'react-native';

/** Opens the app's page in the system settings. */
export const openDeviceSettings = () => Linking.openSettings();
