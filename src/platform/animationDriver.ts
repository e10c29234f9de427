import { Platform } from 'react-native';

/** Whether moves of opacity and transforms can be handed to the system. The browser steps them all. */
export const hasNativeDriver = Platform.OS !== 'web';
