import { Platform, type ViewStyle } from 'react-native';

/** Lets a block with a number pad scroll if a browser window is too low for it. */
export const scrollsInLowWindow = Platform.OS === 'web' && ({ overflowX: 'hidden', overflowY: 'auto' } as ViewStyle);
