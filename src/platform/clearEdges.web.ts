import type { ViewStyle } from 'react-native';

/** For a list that lies under something at its edges: what gets the focus is scrolled clear of that. */
export const clearEdges = (top: number, bottom: number) =>
  ({ scrollPaddingTop: top, scrollPaddingBottom: bottom }) as ViewStyle;
