import { Children, type ReactNode, useEffect } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';

import { os } from '../../../platform/os';
import { textWithin } from '../../foundations/text/plainText';

type AnnouncedProps = {
  children?: ReactNode;
  /** Announced text, if it differs from the children's text. */
  text?: string;
};

/**
 * Announces text to screen readers when it appears. Render it before there is any text: screen readers only notice
 * changes inside known elements. Takes no space while empty.
 */
export const Announced = ({ children, text = textWithin(children) }: AnnouncedProps) => {
  useEffect(() => {
    // iOS doesn't support live regions.
    if (os === 'ios' && text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
  return (
    <View aria-live="polite" style={Children.toArray(children).length === 0 && styles.empty}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ empty: { position: 'absolute' } });
