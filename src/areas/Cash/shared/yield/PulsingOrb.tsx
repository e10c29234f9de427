import { memo, type PropsWithChildren } from 'react';
import { Animated, Dimensions, StyleSheet, View } from 'react-native';

import { useColor } from '../../../../design/foundations/theme/colors';
import { useMotion } from '../../../../design/widgets/animations/useMotion';
import { coreMotion, haloMotion, ringMotion } from './orbMotions';
import { useColors } from './useColors';
import { useIsSeen } from './useIsSeen';

// Size on the largest phones. A larger orb on a tablet would overlap the content below.
const largest = 260;

/** Width of the orb, including its halo and the expanding ring. */
export const getPulsingOrbSize = () => Math.min(Dimensions.get('window').width * 0.6, largest);

const circle = (diameter: number) => ({ width: diameter, height: diameter, borderRadius: diameter / 2 });

const Layers = memo(({ size }: { size: number }) => {
  const { innerDotColor, outerDotColor } = useColors();
  const glow = useColor('text.onMedia');
  const isSeen = useIsSeen();
  const core = circle(size * 0.6);
  const halo = circle(core.width * 1.3);
  const boxShadow = `0 0 ${halo.width - core.width}px ${glow}26`;
  return (
    <>
      <Animated.View style={[styles.layer, halo, { backgroundColor: outerDotColor }, useMotion(haloMotion, isSeen)]} />
      <Animated.View
        style={[styles.layer, core, styles.ring, { borderColor: innerDotColor }, useMotion(ringMotion, isSeen)]}
      />
      <Animated.View
        style={[styles.layer, core, { backgroundColor: innerDotColor, boxShadow }, useMotion(coreMotion, isSeen)]}
      />
    </>
  );
});

type PulsingOrbProps = PropsWithChildren<{ size?: number; height?: number }>;

/** Disc in the colours of cash that pulses slowly, with its children in the middle. */
export const PulsingOrb = ({ size = getPulsingOrbSize(), height = size, children }: PulsingOrbProps) => (
  <View style={[styles.box, { width: size, height }]}>
    <Layers size={size} />
    <View style={styles.content}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  layer: { position: 'absolute', pointerEvents: 'none' },
  ring: { borderWidth: 2 },
  content: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
