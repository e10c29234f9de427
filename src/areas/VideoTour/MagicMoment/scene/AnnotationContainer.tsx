import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useBottomSpace } from '../../../../design/foundations/layout/useBottomSpace';
import { ThemeContext } from '../../../../design/foundations/theme/Context';
import { panelColor, panelFade } from './colors.data';

/** Height of the small video above the panel. The rest of it overlaps the panel. */
export const ANNOTATION_PIP_OFFSET = 99;

/** Panel at the bottom of a tour page. The content above fades into it. */
export const AnnotationContainer = ({ children, style, ...view }: ViewProps) => (
  <ThemeContext.DarkProvider>
    <View {...view} style={[styles.panel, { paddingBottom: Math.max(43, useBottomSpace(12)) }, style]}>
      <LinearGradient colors={panelFade} locations={[0.25, 1]} style={styles.fade} />
      {children}
    </View>
  </ThemeContext.DarkProvider>
);

/** Round container above the page. Invisible until its position is measured. */
export const PipVideoContainer = ({ top = 0, left, children }: PropsWithChildren<{ top?: number; left: number }>) => (
  <View style={[styles.shadow, { top, left, opacity: top ? 1 : 0 }]}>
    <View style={styles.round}>{children}</View>
  </View>
);

export const TextContainer = ({ children }: PropsWithChildren) => <View style={styles.text}>{children}</View>;

const PIP_SIZE = 136;
const round = { width: PIP_SIZE, height: PIP_SIZE, borderRadius: 100 };

const styles = StyleSheet.create({
  panel: { width: '100%', paddingTop: 43, paddingHorizontal: 20, backgroundColor: panelColor },
  fade: { position: 'absolute', left: 0, right: 0, top: -20, height: 20, pointerEvents: 'none' },
  shadow: { ...round, position: 'absolute', zIndex: 1, boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)' },
  round: { ...round, overflow: 'hidden' },
  text: { minHeight: 48, justifyContent: 'center' },
});
