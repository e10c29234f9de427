import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps, PropsWithChildren } from 'react';
import { Animated, Platform, StatusBar, StyleSheet, View } from 'react-native';

import { SHOW_DEBUG_BORDERS } from '../../../core/config/config';

type SimpleGradientProps = PropsWithChildren<{
  color: string;
  /** Colour at the bottom. */
  secondaryColor?: string;
  padAndroidStatusBar?: boolean;
  /** Needed for animated colours: without a ref, they would only update on a re-render. */
  ref?: ComponentProps<typeof View>['ref'];
}>;

const Gradient = ({
  color,
  secondaryColor = color,
  padAndroidStatusBar = true,
  ref,
  children,
}: SimpleGradientProps) => (
  <View
    ref={ref}
    style={[
      styles.fill,
      { backgroundColor: color },
      padAndroidStatusBar && styles.belowStatusBar,
      SHOW_DEBUG_BORDERS && styles.debug,
    ]}
  >
    {secondaryColor !== color && <LinearGradient colors={[color, secondaryColor]} style={StyleSheet.absoluteFill} />}
    {children}
  </View>
);

/** Fills its parent with a colour or a gradient of two. The colours can be animated. */
export const SimpleGradient = Animated.createAnimatedComponent(Gradient);

const styles = StyleSheet.create({
  fill: { flex: 1, height: '100%' },
  belowStatusBar: { paddingTop: Platform.OS === 'android' ? StatusBar.currentHeight : 0 },
  debug: { borderWidth: 5, borderColor: 'red' },
});
