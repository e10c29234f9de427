/*
 * Drops a hundred small coloured pieces from the middle of the top edge. Size, path, spin and
 * timing of a piece are worked out in advance from its number and the window size, and each piece
 * then plays its own motion once. With reduced motion nothing is calculated or shown.
 */
import { memo, useMemo } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useReducedMotion } from '../../../platform/reducedMotion';
import { confettiColors } from './confetti.data';
import { along, type Motion } from './motion';
import { useMotion } from './useMotion';

const PIECES = 100;
const FALL = 3000;
/** Point of the fall at which a piece starts to fade, from 0 to 1. */
const FADING = 0.6;

type Piece = { width: number; height: number; color?: string; motion: Motion };

const linear = (time: number) => time;

/** Pseudo-random numbers from 0 to 1. Every burst is the same, so it can be tested and calculated in advance. */
const pseudoRandom = (piece: number, salt: number) => {
  // Takes the fraction of a large number that swings widely between neighbouring pieces.
  // Subtracting the floor also keeps negative numbers in range: -2.3 becomes 0.7.
  const wild = Math.sin(piece * 12.9898 + salt * 78.233) * 43758.5453;
  return wild - Math.floor(wild);
};

/**
 * Every property uses its own salt. With a shared one they would be linked, and large pieces, say,
 * would always fly to the same side.
 */
const createPiece = (piece: number, area: { width: number; height: number }): Piece => {
  // Up to 55% of the width to either side, so between -220 and 220 in a window 400 wide.
  const aside = (pseudoRandom(piece, 1) - 0.5) * area.width * 1.1;
  // Between 55% and 100% of the height, which is 440 to 800 in a window 800 high.
  const depth = area.height * (0.55 + 0.45 * pseudoRandom(piece, 2));
  // At most two full turns, in either direction.
  const turns = (pseudoRandom(piece, 3) - 0.5) * 1440;
  const sway = 10 + 20 * pseudoRandom(piece, 4);
  const size = 6 + 5 * pseudoRandom(piece, 5);
  // Over the fall, `part` runs from 0 to 1. Halfway, a piece has covered 87.5% of its way aside
  // but only about 44% of its depth, so it bursts outwards first and then drops. Opacity stays 1
  // until 0.6 and reaches 0.5 at 0.8 and 0 at the end.
  return {
    width: size,
    height: size * (0.5 + 0.8 * pseudoRandom(piece, 6)),
    color: confettiColors[piece % confettiColors.length],
    motion: {
      duration: FALL * (0.75 + 0.25 * pseudoRandom(piece, 7)),
      delay: 400 * pseudoRandom(piece, 8),
      once: true,
      frames: along([0, 1], [0, 1], linear, (part) => ({
        translateX: aside * (1 - (1 - part) ** 3) + sway * Math.sin(part * 9 + piece),
        translateY: depth * part ** 1.2,
        rotate: turns * part,
        opacity: part < FADING ? 1 : (1 - part) / (1 - FADING),
      })),
    },
  };
};

const ConfettiPiece = memo(({ width, height, color, motion }: Piece) => (
  <Animated.View style={[styles.piece, { width, height, backgroundColor: color }, useMotion(motion)]} />
));

/**
 * Separate from `Confetti` so that the pieces are calculated only when they will be shown.
 */
const Burst = () => {
  const { width, height } = useWindowDimensions();
  // Memoized so that a rerender of the parent hands each piece the same motion object. A new
  // window size gives new pieces.
  const pieces = useMemo(
    () => Array.from({ length: PIECES }, (_, piece) => createPiece(piece, { width, height })),
    [width, height],
  );
  return (
    <View aria-hidden style={styles.burst}>
      {pieces.map((piece, place) => (
        <ConfettiPiece key={place} {...piece} />
      ))}
    </View>
  );
};

/** Confetti that falls over its parent once, on first render. Off when reduced motion is on. */
export const Confetti = () => (useReducedMotion() ? null : <Burst />);

/**
 * The layer lies above its siblings but lets touches through to them, and it cuts off pieces that
 * leave the parent.
 */
const styles = StyleSheet.create({
  burst: { ...StyleSheet.absoluteFill, zIndex: 1, overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute', top: -12, left: '50%', borderRadius: 1 },
});
