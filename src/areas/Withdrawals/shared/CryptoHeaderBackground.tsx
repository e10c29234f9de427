import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { usePictureHeight } from '../../../design/foundations/layout/usePictureHeight';
import { useTheme } from '../../../design/foundations/theme/useTheme';
import { CryptoBackdrop, CryptoCoin } from '../../../design/widgets/backgrounds/cryptoArtwork';
import { hasNativeDriver } from '../../../platform/animationDriver';
import { useReducedMotion } from '../../../platform/reducedMotion';

type IterationCount = number | 'infinite';

const ROTATION_DURATION = 1000;

const useRotation = (count: IterationCount) => {
  const [rotation] = useState(() => new Animated.Value(0));
  const hasReducedMotion = useReducedMotion();
  useEffect(() => {
    if (hasReducedMotion) return;
    const movement = Animated.loop(
      Animated.timing(rotation, { toValue: 1, duration: ROTATION_DURATION, useNativeDriver: hasNativeDriver }),
      { iterations: count === 'infinite' ? -1 : count },
    );
    movement.start();
    return () => movement.stop();
  }, [rotation, count, hasReducedMotion]);
  return rotation.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
};

const TurningCoin = ({ count }: { count: IterationCount }) => {
  const rotate = useRotation(count);
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <CryptoCoin mode={useTheme().mode} size={160} />
    </Animated.View>
  );
};

type CryptoHeaderBackgroundProps = { iterationCount: IterationCount; onBack?: () => void; showIcon?: boolean };

/** Header of pages about crypto. */
export const CryptoHeaderBackground = ({ iterationCount, onBack, showIcon = true }: CryptoHeaderBackgroundProps) => (
  <View style={[styles.header, { height: usePictureHeight(useWindowDimensions().width / 1.8) }]}>
    <View style={StyleSheet.absoluteFill}>
      <CryptoBackdrop mode={useTheme().mode} />
    </View>
    {showIcon && <TurningCoin count={iterationCount} />}
    {onBack && (
      <PressableOpacityV2 aria-label="Back" onPress={onBack} hitSlop={50} style={styles.back}>
        <VelorIcon.ChevronLeft width={20} height={20} colorSetting="icon.primary" />
      </PressableOpacityV2>
    )}
  </View>
);

const styles = StyleSheet.create({
  header: { width: '100%', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  back: { position: 'absolute', top: 40, left: 20 },
});
