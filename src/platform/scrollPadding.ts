import type { ViewStyle } from 'react-native';

/** Only needed for the Tab key in browsers. */
export const scrollPadding = (_top: number, _bottom: number): ViewStyle => ({});
