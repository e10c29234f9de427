import { StyleSheet } from 'react-native';

/** Pointer events as style sheet entries: in inline styles, browsers don't support "box-none". */
export const touches = StyleSheet.create({
  content: { pointerEvents: 'box-none' },
  none: { pointerEvents: 'none' },
});
