import { Linking } from 'react-native';

/** The app's own page in the settings of the phone. */
export const openDeviceSettings = () => Linking.openSettings();
