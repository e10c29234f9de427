import type { ViewStyle } from 'react-native';

/** There nobody goes through a list with the Tab key. */
export const clearEdges = (_top: number, _bottom: number): ViewStyle => ({});
