import { Platform } from 'react-native';

/** Whether the system can run opacity and transform animations natively. Browsers can't. */
export const hasNativeDriver = Platform.OS !== 'web';
