import type { ViewStyle } from 'react-native';

/** Scroll padding for a list under overlapping bars, so that the focused element isn't hidden by them. */
export const scrollPadding = (top: number, bottom: number) =>
  ({ scrollPaddingTop: top, scrollPaddingBottom: bottom }) as ViewStyle;
