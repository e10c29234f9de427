import { useEffect, useState } from 'react';
import type { Animated } from 'react-native';

import { getPulsingOrbSize } from '../shared/yield/PulsingOrb';

/** Pulses are felt only while the orb that they belong to is in sight. */
export const useYieldHapticFeedbackEnabled = (scrollY: Animated.Value) => {
  const [hapticFeedbackEnabled, setEnabled] = useState(true);
  useEffect(() => {
    const listener = scrollY.addListener(({ value }) => setEnabled(value < getPulsingOrbSize()));
    return () => scrollY.removeListener(listener);
  }, [scrollY]);
  return { hapticFeedbackEnabled };
};
