import { encodePng } from './png.ts';

type Colour = [number, number, number];

const skies: [top: Colour, bottom: Colour, hills: Colour][] = [
  [
    [38, 60, 120],
    [244, 178, 132],
    [30, 42, 74],
  ],
  [
    [24, 92, 110],
    [196, 226, 208],
    [18, 60, 62],
  ],
  [
    [72, 52, 110],
    [236, 158, 170],
    [44, 34, 70],
  ],
  [
    [60, 104, 170],
    [238, 232, 206],
    [46, 74, 92],
  ],
  [
    [122, 66, 40],
    [250, 210, 140],
    [74, 42, 34],
  ],
];

export const mix = (a: Colour, b: Colour, part: number): Colour => [
  a[0] + (b[0] - a[0]) * part,
  a[1] + (b[1] - a[1]) * part,
  a[2] + (b[2] - a[2]) * part,
];

export const hash = (text: string) => Buffer.from(text).reduce((sum, byte) => (sum * 31 + byte) >>> 0, 7);

/** A quiet landscape, another one for each name. */
export const drawPhoto = (name: string, width = 480, height = 360) => {
  const seed = hash(name);
  const [top, bottom, hills] = skies[seed % skies.length]!;
  const sun = { x: (0.15 + ((seed >>> 4) % 60) / 100) * width, y: 0.42 * height, radius: 0.09 * height };
  const ridge = (x: number, layer: number) =>
    height * (0.58 + layer * 0.13) +
    Math.sin((x / width) * (3 + layer) + seed * (layer + 1)) * height * 0.07 +
    Math.sin((x / width) * (9 - layer) + seed) * height * 0.02;

  return encodePng(width, height, (x, y) => {
    for (let layer = 2; layer >= 0; layer--) {
      if (y > ridge(x, layer)) return mix(hills, bottom, 0.5 - layer * 0.22);
    }
    const sky = mix(top, bottom, y / (height * 0.75));
    const glow = Math.hypot(x - sun.x, y - sun.y) / sun.radius;
    return glow < 1 ? mix([255, 246, 220], sky, 0.15) : mix([255, 236, 200], sky, Math.min(1, 0.55 + glow * 0.1));
  });
};
