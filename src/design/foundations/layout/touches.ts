import { StyleSheet } from 'react-native';

/** Who takes touches. The browser understands "box-none" only in styles made here, not in inline ones. */
export const touches = StyleSheet.create({
  content: { pointerEvents: 'box-none' },
  none: { pointerEvents: 'none' },
});
