import { Children, type ReactNode, useEffect } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';

import { os } from '../../../platform/os';
import { textWithin } from '../../foundations/text/plainText';

type AnnouncedProps = {
  children?: ReactNode;
  /** What readers say, where that isn't all of it. */
  text?: string;
};

/**
 * Readers say what appears in it. Draw it before there is anything to say: they only notice changes of what they know.
 * While it is empty it takes no room.
 */
export const Announced = ({ children, text = textWithin(children) }: AnnouncedProps) => {
  useEffect(() => {
    // There it knows no regions that announce their changes.
    if (os === 'ios' && text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
  return (
    <View aria-live="polite" style={Children.toArray(children).length === 0 && styles.empty}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ empty: { position: 'absolute' } });
