import { Animated, StyleSheet, View } from 'react-native';

import { useColorSetting_DEPRECATED } from '../../foundations/theme/colors';
import type { LegacyColor } from '../../foundations/theme/legacyColors';
import { useTween } from '../animations/useTween';
import { useInfiniteOpacityPulse } from './useInfiniteOpacityPulse';

type VelorProgressBarProps = {
  /** Progress from 0 to 1. */
  percent: number;
  progressColorSetting?: LegacyColor;
  unfilledColorSetting?: LegacyColor;
  duration?: number;
  height?: number;
  flex?: boolean;
  /** Shows activity without a known progress. */
  indeterminate?: boolean;
};

const Busy = ({ backgroundColor }: { backgroundColor: string }) => (
  <Animated.View style={[styles.fill, { backgroundColor }, useInfiniteOpacityPulse({ initial: 0.2, from: 0.2 })]} />
);

export const VelorProgressBar = ({
  percent,
  progressColorSetting = 'VelorProgress.active',
  unfilledColorSetting = 'VelorProgress.inactive',
  duration,
  height = 4,
  flex = false,
  indeterminate = false,
}: VelorProgressBarProps) => {
  const filled = useTween(percent, { duration: duration || 250, stepped: true });
  const width = filled.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'], extrapolate: 'clamp' });
  const color = useColorSetting_DEPRECATED(progressColorSetting);
  const track = useColorSetting_DEPRECATED(unfilledColorSetting);
  return (
    <View
      accessible
      role="progressbar"
      accessibilityLabel="Progress"
      aria-valuenow={indeterminate ? undefined : Math.round(percent * 100)}
      style={[styles.bar, flex && styles.flex, { height, backgroundColor: track }]}
    >
      {indeterminate ? (
        <Busy backgroundColor={color} />
      ) : (
        <Animated.View style={[styles.fill, { width, backgroundColor: color }]} />
      )}
    </View>
  );
};

export const VelorProgress = { Bar: VelorProgressBar };

const styles = StyleSheet.create({
  bar: { borderRadius: 10, overflow: 'hidden' },
  flex: { flex: 1 },
  fill: { height: '100%' },
});
