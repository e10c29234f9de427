import { memo } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

import { ContentImage } from '../../../../design/server/ContentImage';
import { useGlide } from '../../../../design/widgets/animations/useGlide';
import { getPulsingOrbSize } from './PulsingOrb';
import { useFundCount, type YieldCycle } from './useYieldCycle';

/** Size of the middle icon, relative to the others. */
const ENLARGEMENT = 2.2;
const MARGIN = 16;

const getSpacing = (iconSize: number) => iconSize + 2 * MARGIN;

const getPosition = (offset: number, iconSize: number) => {
  const spacing = getSpacing(iconSize);
  const first = (ENLARGEMENT * iconSize + iconSize) / 2 + 2 * MARGIN;
  return {
    translateX: offset && Math.sign(offset) * (first + (Math.abs(offset) - 1) * spacing),
    // Drawn at full size and scaled down, so that it stays sharp.
    scale: offset === 0 ? 1 : 1 / ENLARGEMENT,
  };
};

type FundIconProps = { uri?: string; offset: number; iconSize: number };

const FundIcon = memo(({ uri, offset, iconSize }: FundIconProps) => {
  const size = iconSize * ENLARGEMENT;
  return (
    <Animated.View
      style={[styles.icon, { width: size, height: size }, useGlide(getPosition(offset, iconSize), { duration: 600 })]}
    >
      <ContentImage source={{ uri }} resizeMode="contain" style={{ width: size, height: size, borderRadius: size }} />
    </Animated.View>
  );
});

type FundIconCarouselProps = {
  icons: readonly string[];
  /** Counts the icons that have passed the middle. They repeat endlessly. */
  cycle: YieldCycle;
  iconSize?: number;
};

/** Strip of moving icons, with the middle one largest. */
export const FundIconCarousel = ({ icons, cycle, iconSize = getPulsingOrbSize() / 4 }: FundIconCarouselProps) => {
  const passed = useFundCount(cycle);
  const { width } = useWindowDimensions();
  if (!icons.length) return null;
  // Enough icons on each side for the next ones to start off screen.
  const iconsPerSide = Math.ceil(width / 2 / getSpacing(iconSize)) + 1;
  return (
    <View aria-hidden style={styles.strip}>
      {Array.from({ length: 2 * iconsPerSide + 1 }, (_, index) => {
        const offset = index - iconsPerSide;
        const item = passed + offset;
        const icon = ((item % icons.length) + icons.length) % icons.length;
        return <FundIcon key={item} uri={icons[icon]} offset={offset} iconSize={iconSize} />;
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  strip: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  icon: { position: 'absolute' },
});
