import { useEffect, useState } from 'react';
import type { Animated } from 'react-native';

import { getPulsingOrbSize } from '../shared/yield/PulsingOrb';

/** Switches haptic pulses off once the orb is scrolled out of view. */
export const useYieldHapticFeedbackEnabled = (scrollY: Animated.Value) => {
  const [hapticFeedbackEnabled, setEnabled] = useState(true);
  useEffect(() => {
    const listener = scrollY.addListener(({ value }) => setEnabled(value < getPulsingOrbSize()));
    return () => scrollY.removeListener(listener);
  }, [scrollY]);
  return { hapticFeedbackEnabled };
};
