import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useColor } from '../../foundations/theme/colors';
import type { ColorToken } from '../../foundations/theme/palettes';

const kinds = { info: { background: 'surface.accent', bar: 'accent.core' } } satisfies Record<
  string,
  Record<'background' | 'bar', ColorToken>
>;

type VDLCalloutProps = { kind: keyof typeof kinds; children?: ReactNode };

/** A tinted box with a bar on its left edge. */
export const VDLCallout = ({ kind, children }: VDLCalloutProps) => {
  const { background, bar } = kinds[kind];
  return (
    <View style={[styles.box, { backgroundColor: useColor(background) }]}>
      <View style={[styles.bar, { backgroundColor: useColor(bar) }]} />
      {children}
    </View>
  );
};

export const VDLCalloutContainer = ({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.content, style]}>{children}</View>
);

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', borderRadius: 4, overflow: 'hidden' },
  bar: { width: 4, alignSelf: 'stretch' },
  content: { padding: 16 },
});
