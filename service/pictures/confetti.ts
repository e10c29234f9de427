/*
 * Draws a transparent PNG strewn with small coloured rectangles. The 60 pieces are computed once,
 * when the module loads, by a formula instead of random numbers, so the picture is the same each
 * time. For each pixel, drawConfetti then looks for a piece nearby and works out how much of the
 * pixel it covers.
 */
import { type Colour } from './photo.ts';
import { encodePng } from './png.ts';

const WIDTH = 700;
const HEIGHT = 264;

const colours: Colour[] = [
  [69, 107, 242],
  [79, 232, 193],
  [249, 151, 3],
  [154, 74, 255],
  [255, 139, 113],
];

const scatter = (piece: number, salt: number) => {
  const wild = Math.sin(piece * 12.9898 + salt * 78.233) * 43_758.5453;
  return wild - Math.floor(wild);
};

/** Each piece has its own grid cell, so that none overlap. */
const pieces = Array.from({ length: 60 }, (_, piece) => {
  const [column, row] = [piece % 12, Math.floor(piece / 12)];
  // Keeps the centre in the middle 60% of its cell: between 11.7 and 46.7 in the first column,
  // which is 58.3 wide.
  const x = ((column + 0.2 + 0.6 * scatter(piece, 1)) / 12) * WIDTH;
  const y = ((row + 0.2 + 0.6 * scatter(piece, 2)) / 5) * HEIGHT;
  const turn = scatter(piece, 3) * Math.PI;
  return {
    x,
    y,
    cos: Math.cos(turn),
    sin: Math.sin(turn),
    half: [4 + 4 * scatter(piece, 4), 2 + 3 * scatter(piece, 5)] as const,
    colour: colours[piece % colours.length]!,
    // Fades towards the middle, where the amount is written.
    strength: 0.15 + 0.85 * Math.min(1, Math.abs(x / WIDTH - 0.5) * 2.6),
  };
});

/** Transparent background for an amount: "confetti-light" or "confetti-dark". */
export const drawConfetti = (name: string) => {
  const strongest = name.endsWith('dark') ? 0.5 : 0.42;
  return encodePng(WIDTH, HEIGHT, (px, py) => {
    // Centres lie more than 20 apart along at least one axis, so no more than one piece can match.
    const near = pieces.find(({ x, y }) => Math.abs(px - x) < 10 && Math.abs(py - y) < 10);
    if (!near) return [0, 0, 0, 0];
    const [dx, dy] = [px - near.x, py - near.y];
    const outside = Math.max(
      Math.abs(dx * near.cos + dy * near.sin) - near.half[0],
      Math.abs(dy * near.cos - dx * near.sin) - near.half[1],
    );
    // Softens the edge over one pixel: half a pixel inside gives 1, the edge itself 0.5, half a
    // pixel outside 0.
    const cover = Math.min(1, Math.max(0, 0.5 - outside));
    return [...near.colour, Math.round(255 * cover * strongest * near.strength)];
  });
};
