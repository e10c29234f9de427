/*
 * Draws two vector pictures in light or dark colours: a wide backdrop with a honeycomb pattern,
 * and a round coin with a cube-like mark. Both take their colours from `inks` and their outlines
 * from `hexagon`, which returns bare corner points; the caller adds the `M` and `Z` that make them
 * a closed path. The pattern doesn't depend on the mode, so its path is computed once when the
 * module loads.
 */
import Svg, { Circle, Defs, G, LinearGradient, Path, RadialGradient, Rect, Stop } from 'react-native-svg';

import type { ThemeMode } from '../../foundations/theme/types';

// A coin above a chain of others, which fades into the page.

const inks = {
  light: {
    top: '#FFD9CF',
    foot: '#FFF4F0',
    link: '#FF8B71',
    coin: ['#FFB9A6', '#FF7A5C'],
    edge: '#FFFFFF',
    mark: '#FFFFFF',
  },
  dark: {
    top: '#5A2F28',
    foot: '#2B1F1D',
    link: '#FF8B71',
    coin: ['#FFA68F', '#D9583B'],
    edge: '#3A2521',
    mark: '#2B1F1D',
  },
} satisfies Record<ThemeMode, unknown>;

/** Hexagon around a centre point, starting at the top. */
const hexagon = (cx: number, cy: number, radius: number) =>
  Array.from({ length: 6 }, (_, corner) => {
    // Corners are 60 degrees apart. The quarter turn back puts corner 0 at the top, since y grows
    // downwards in SVG: for centre 80 80 and radius 27 it is 80 53.
    const angle = (corner * Math.PI) / 3 - Math.PI / 2;
    return `${cx + radius * Math.cos(angle)} ${cy + radius * Math.sin(angle)}`;
  }).join('L');

/**
 * In a regular hexagon the side equals the distance from centre to corner. Cells are spaced for 44
 * but drawn with radius 40, which leaves a gap of about 7 between neighbours.
 */
const SIDE = 44;
/**
 * Width of an upright hexagon, about 76.2, and so the distance between columns. Rows are 1.5 sides
 * = 66 apart and every second one is shifted by half a step. Seven columns and four rows are
 * enough to cover the 390 by 217 view box.
 */
const STEP = SIDE * Math.sqrt(3);

/** A grid of hexagons that touch at their edges. */
const cells = Array.from({ length: 4 }, (_, row) =>
  Array.from({ length: 7 }, (__, column) =>
    hexagon((column - (row % 2 ? 0.5 : 0)) * STEP - 10, row * SIDE * 1.5 + 8, SIDE - 4),
  ),
)
  .flat()
  .map((corners) => `M${corners}Z`)
  .join('');

/**
 * `slice` scales the picture until it covers the available space and crops what sticks out, so it
 * never leaves empty bands.
 */
export const CryptoBackdrop = ({ mode }: { mode: ThemeMode }) => {
  const { top, foot, link } = inks[mode];
  return (
    <Svg width="100%" height="100%" viewBox="0 0 390 217" preserveAspectRatio="xMidYMid slice">
      <Defs>
        <LinearGradient id="crypto-sky" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={top} />
          <Stop offset="1" stopColor={foot} />
        </LinearGradient>
      </Defs>
      <Rect width="390" height="217" fill="url(#crypto-sky)" />
      <Path d={cells} fill="none" stroke={link} strokeOpacity={0.22} strokeWidth={1.5} strokeLinejoin="round" />
    </Svg>
  );
};

/**
 * All coordinates refer to a 160 by 160 view box, which is scaled to `size`. The larger circle
 * shows as a ring 6 units wide around the coin. The three spokes end at corners 0, 4 and 2 of the
 * inner hexagon, for instance 80 + 27 × cos 30° ≈ 103.4, so a different radius needs new end
 * points in the second path.
 */
export const CryptoCoin = ({ mode, size }: { mode: ThemeMode; size: number }) => {
  const { coin, edge, mark } = inks[mode];
  return (
    <Svg width={size} height={size} viewBox="0 0 160 160">
      <Defs>
        <RadialGradient id="crypto-coin" cx="0.35" cy="0.3" r="0.9">
          <Stop offset="0" stopColor={coin[0]} />
          <Stop offset="1" stopColor={coin[1]} />
        </RadialGradient>
      </Defs>
      <Circle cx="80" cy="80" r="56" fill={edge} />
      <Circle cx="80" cy="80" r="50" fill="url(#crypto-coin)" />
      <G fill="none" stroke={mark} strokeWidth={5} strokeLinejoin="round" strokeLinecap="round">
        <Path d={`M${hexagon(80, 80, 27)}Z`} />
        <Path d="M80 80V53M80 80L56.6 93.5M80 80L103.4 93.5" />
      </G>
    </Svg>
  );
};
