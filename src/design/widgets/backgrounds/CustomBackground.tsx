/*
 * Stacks a page from back to front: the colour, then `Background`, then a fading container with
 * `ContentBackground` and the children. `showContent` controls the container alone, so the lower
 * layers can be seen before the content is ready. Only the children are kept inside the safe area;
 * both background layers may extend behind the system bars.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { touches } from '../../foundations/layout/touches';
import { FadeInContainer } from '../animations/FadeInContainer';

type CustomBackgroundProps = PropsWithChildren<{
  backgroundColor?: string;
  /** Always visible, behind everything. */
  Background?: ReactNode;
  /** Appears and disappears with the content, behind it. */
  ContentBackground?: ReactNode;
  /**
   * Defaults to false, so a page that never passes it shows its backgrounds without content.
   */
  showContent?: boolean;
}>;

export const CustomBackground = ({
  backgroundColor = 'transparent',
  Background,
  ContentBackground,
  showContent = false,
  children,
}: CustomBackgroundProps) => (
  <View style={[styles.fill, { backgroundColor }]}>
    <View style={[StyleSheet.absoluteFill, styles.whole]}>{Background}</View>
    <FadeInContainer show={showContent} style={styles.fill}>
      {ContentBackground}
      <SafeAreaView style={[styles.fill, touches.content]}>{children}</SafeAreaView>
    </FadeInContainer>
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  whole: { width: '100%', height: '100%' },
});
