import { type ComponentProps, memo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { os } from '../../../platform/os';
import { useReducedMotion } from '../../../platform/reducedMotion';

// While the keyboard is open, the first tap on a button must press it instead of only closing the keyboard.
const persistTaps = os === 'android' ? 'always' : 'handled';

/** Scroll view whose content fills at least the visible height, with the first and last child at the ends. */
export const VelorScroll = memo(({ style, contentContainerStyle, ...scroll }: ComponentProps<typeof ScrollView>) => (
  <ScrollView
    alwaysBounceVertical={false}
    // With reduced motion, pages on iPhones stay still, and the keyboard would hide their lower fields.
    automaticallyAdjustKeyboardInsets={useReducedMotion()}
    keyboardShouldPersistTaps={persistTaps}
    {...scroll}
    style={[styles.scroll, style]}
    contentContainerStyle={[styles.content, contentContainerStyle]}
  />
));

const styles = StyleSheet.create({
  scroll: { flexDirection: 'column' },
  content: { flexGrow: 1, flexShrink: 0, justifyContent: 'space-between', alignItems: 'stretch' },
});
