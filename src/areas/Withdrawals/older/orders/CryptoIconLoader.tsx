import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useColor, useLightOrDark } from '../../../../design/foundations/theme/colors';
import { hasNativeDriver } from '../../../../platform/animationDriver';
import { useReducedMotion } from '../../../../platform/reducedMotion';

const PULSE_DURATION = 1000;

const Bar = ({ delay }: { delay: number }) => {
  const [stretch] = useState(() => new Animated.Value(1));
  const hasReducedMotion = useReducedMotion();
  const backgroundColor = useColor('states.inactive');
  useEffect(() => {
    if (hasReducedMotion) return undefined;
    const half = (toValue: number) =>
      Animated.timing(stretch, {
        toValue,
        duration: PULSE_DURATION / 2,
        useNativeDriver: hasNativeDriver,
      });
    const pulse = Animated.loop(Animated.sequence([half(2.5), half(1)]));
    const start = setTimeout(() => pulse.start(), delay);
    return () => {
      clearTimeout(start);
      pulse.stop();
    };
  }, [stretch, delay, hasReducedMotion]);
  return <Animated.View style={[styles.bar, { backgroundColor, transform: [{ scaleY: stretch }] }]} />;
};

/** Spinner beside an order that is being executed. */
export const CryptoIconLoader = () => (
  <View style={[styles.circle, { backgroundColor: useLightOrDark('white', 'black') }]}>
    <Bar delay={0} />
    <Bar delay={333} />
    <Bar delay={667} />
  </View>
);

const styles = StyleSheet.create({
  circle: {
    width: 25,
    height: 25,
    borderRadius: 13,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  bar: { width: 2, height: 5, marginHorizontal: 1.5 },
});
