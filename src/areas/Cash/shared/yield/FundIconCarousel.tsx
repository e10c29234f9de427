import { memo } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

import { ContentImage } from '../../../../design/server/ContentImage';
import { useGlide } from '../../../../design/widgets/animations/useGlide';
import { getPulsingOrbSize } from './PulsingOrb';
import { usePassed, type YieldCycle } from './useYieldCycle';

/** Size of the middle icon, relative to the others. */
const ENLARGEMENT = 2.2;
const MARGIN = 16;

const pitchOf = (iconSize: number) => iconSize + 2 * MARGIN;

const placeOf = (place: number, iconSize: number) => {
  const pitch = pitchOf(iconSize);
  const first = (ENLARGEMENT * iconSize + iconSize) / 2 + 2 * MARGIN;
  return {
    translateX: place && Math.sign(place) * (first + (Math.abs(place) - 1) * pitch),
    // Drawn at full size and scaled down, so that it stays sharp.
    scale: place === 0 ? 1 : 1 / ENLARGEMENT,
  };
};

type FundIconProps = { uri?: string; place: number; iconSize: number };

const FundIcon = memo(({ uri, place, iconSize }: FundIconProps) => {
  const size = iconSize * ENLARGEMENT;
  return (
    <Animated.View
      style={[styles.icon, { width: size, height: size }, useGlide(placeOf(place, iconSize), { duration: 600 })]}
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
  const passed = usePassed(cycle);
  const { width } = useWindowDimensions();
  if (!icons.length) return null;
  // Enough icons on each side for the next ones to start off screen.
  const beside = Math.ceil(width / 2 / pitchOf(iconSize)) + 1;
  return (
    <View aria-hidden style={styles.strip}>
      {Array.from({ length: 2 * beside + 1 }, (_, index) => {
        const place = index - beside;
        const item = passed + place;
        const icon = ((item % icons.length) + icons.length) % icons.length;
        return <FundIcon key={item} uri={icons[icon]} place={place} iconSize={iconSize} />;
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  strip: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  icon: { position: 'absolute' },
});
