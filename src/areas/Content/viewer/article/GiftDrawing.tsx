/*
 * Draws a gift with a bow and three sparkles as vector paths, with coordinates in a box of 56 by
 * 57.
 */
import { LineDrawing, type Shape } from '../../../../design/foundations/icons/LineDrawing';

/** Path of a four-pointed star around a center point. */
const sparkle = (x: number, y: number, size: number) => {
  // For size 10 around (10, 10), the top tip is at (10, 5) and the next inner corner at (11, 9).
  const [far, near] = [size / 2, size / 10];
  // Starts with an absolute `M` and closes with `Z`, so stars can be joined into one path.
  return `M${x} ${y - far}L${x + near} ${y - near}L${x + far} ${y}L${x + near} ${y + near}L${x} ${y + far}L${x - near} ${y + near}L${x - far} ${y}L${x - near} ${y - near}Z`;
};

const shapes: Shape[] = [
  { d: 'M24 36H50V42H24ZM26 42H48V54H26ZM37 36V54', stroke: 'line', width: 1.6 },
  {
    d: 'M37 36C31 36 28 34 28 31.5S31 27 33 28.5S36 33 37 36C38 33 39 30 41 28.5S46 29 46 31.5S43 36 37 36Z',
    stroke: 'line',
    width: 1.6,
  },
  { d: sparkle(13, 12, 9) + sparkle(34, 9, 7) + sparkle(8, 30, 7), fill: 'accent' },
];

export const GiftDrawing = () => <LineDrawing shapes={shapes} box={[56, 57]} />;
