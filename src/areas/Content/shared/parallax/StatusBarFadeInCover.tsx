import { Animated, type LayoutChangeEvent, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useOnLayoutMeasurements } from '../../../../core/hooks/useOnLayoutMeasurements';
import { useColorSetting_DEPRECATED } from '../../../../design/foundations/theme/colors';
import { useScrollMovement } from './useParallaxHeaderScrollAnimations';

type StatusBarFadeInCoverProps = {
  animatedVal: Animated.Value;
  /** Scroll position at which the content reaches the top of the screen. */
  scrollThreshold?: number;
  onLayout?: (event: LayoutChangeEvent) => void;
};

/** Keeps the status bar readable once texts scroll beneath it. */
export const StatusBarFadeInCover = ({ animatedVal, scrollThreshold = 0, onLayout }: StatusBarFadeInCoverProps) => {
  const height = useSafeAreaInsets().top;
  const backgroundColor = useColorSetting_DEPRECATED('background');
  const [{ height: covered }, measure] = useOnLayoutMeasurements();
  const opacity = useScrollMovement(animatedVal, {
    inputRange: [scrollThreshold - 2 * covered, scrollThreshold - covered],
    outputRange: [0, 1],
    fixed: 0,
    isReady: covered > 0,
  });
  const handleLayout = (event: LayoutChangeEvent) => {
    measure(event);
    onLayout?.(event);
  };
  return <Animated.View onLayout={handleLayout} style={[styles.cover, { height, backgroundColor, opacity }]} />;
};

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1000, pointerEvents: 'none' },
});
