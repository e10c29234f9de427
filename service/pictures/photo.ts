import { encodePng } from './png.ts';

export type Colour = [number, number, number];

export const mix = (a: Colour, b: Colour, part: number): Colour => [
  a[0] + (b[0] - a[0]) * part,
  a[1] + (b[1] - a[1]) * part,
  a[2] + (b[2] - a[2]) * part,
];

export const hash = (text: string) => Buffer.from(text).reduce((sum, byte) => (sum * 31 + byte) >>> 0, 7);

// All pictures share a style: paper layers in one hue, lighter towards the back, and one warm disc. Coordinates are
// fractions of the height. Pictures are 4/3 wide, and narrow cards show the middle half. White text fits on the dark
// bottom.

/** Signed distance from a point to a shape, or less. Negative inside. */
type Shape = (x: number, y: number) => number;

const disc =
  (cx: number, cy: number, radius: number): Shape =>
  (x, y) =>
    Math.hypot(x - cx, y - cy) - radius;
const ring = (cx: number, cy: number, radius: number, width: number): Shape => {
  const whole = disc(cx, cy, radius);
  return (x, y) => Math.abs(whole(x, y)) - width / 2;
};
const box =
  (left: number, top: number, width: number, height: number, corner = 0): Shape =>
  (x, y) => {
    const across = Math.abs(x - left - width / 2) - width / 2 + corner;
    const down = Math.abs(y - top - height / 2) - height / 2 + corner;
    return Math.hypot(Math.max(across, 0), Math.max(down, 0)) + Math.min(Math.max(across, down), 0) - corner;
  };
/** Area below a line. */
const ground =
  (line: (x: number) => number): Shape =>
  (x, y) =>
    (line(x) - y) * 0.8;
const hill = (top: number, swing: number, pace: number, shift: number) =>
  ground((x) => top + swing * Math.sin(x * pace + shift));
const peak = (cx: number, top: number, slope: number) =>
  ground((x) => top + Math.sqrt((x - cx) ** 2 * slope ** 2 + 0.0004));
const union =
  (...shapes: Shape[]): Shape =>
  (x, y) =>
    Math.min(...shapes.map((shape) => shape(x, y)));
/** Leaf: the overlap of two circles. */
const leaf = (cx: number, cy: number, size: number, lean: number): Shape => {
  const [one, other] = [disc(cx - size * 0.6, cy + lean, size), disc(cx + size * 0.6, cy - lean, size)];
  return (x, y) => Math.max(one(x, y), other(x, y));
};

interface Motif {
  hue: keyof typeof hues;
  sun: Shape;
  /** From back to front. */
  layers: Shape[];
}

const hues = {
  blue: { sky: [206, 217, 246], foot: [38, 54, 112] },
  teal: { sky: [200, 229, 222], foot: [18, 70, 78] },
  violet: { sky: [220, 210, 241], foot: [62, 48, 108] },
  clay: { sky: [246, 219, 202], foot: [104, 56, 54] },
} satisfies Record<string, Record<string, Colour>>;

const SUN: Colour = [255, 240, 205];

const motifs = {
  /** Established companies. */
  peaks: {
    hue: 'blue',
    sun: disc(0.87, 0.25, 0.09),
    layers: [peak(0.75, 0.32, 0.75), peak(0.45, 0.44, 0.8), peak(1.06, 0.56, 0.62), hill(0.84, 0.03, 4, 1)],
  },
  /** Young companies. */
  sprouts: {
    hue: 'teal',
    sun: disc(0.46, 0.25, 0.08),
    layers: [
      hill(0.6, 0.05, 3, 0.4),
      union(leaf(0.74, 0.4, 0.2, 0.06), box(0.735, 0.42, 0.012, 0.4)),
      union(
        leaf(0.52, 0.56, 0.14, -0.05),
        box(0.515, 0.56, 0.01, 0.3),
        leaf(0.92, 0.58, 0.13, 0.05),
        box(0.915, 0.58, 0.01, 0.3),
      ),
      hill(0.8, 0.035, 3.4, 2.4),
    ],
  },
  /** The whole market. */
  rings: {
    hue: 'violet',
    sun: disc(0.68, 0.42, 0.06),
    layers: [
      ring(0.68, 0.42, 0.3, 0.045),
      ring(0.68, 0.42, 0.21, 0.045),
      ring(0.68, 0.42, 0.12, 0.045),
      hill(0.85, 0.025, 3, 0),
    ],
  },
  /** Bonds and other calm topics. */
  waves: {
    hue: 'blue',
    sun: disc(0.72, 0.38, 0.12),
    layers: [hill(0.44, 0.02, 7, 0), hill(0.56, 0.024, 6, 1.6), hill(0.69, 0.028, 5, 3.4), hill(0.83, 0.032, 4, 5)],
  },
  /** Real estate. */
  houses: {
    hue: 'clay',
    sun: disc(0.46, 0.22, 0.08),
    layers: [
      union(box(0.74, 0.24, 0.17, 1, 0.085), box(0.24, 0.46, 0.17, 1, 0.085)),
      union(box(0.87, 0.4, 0.18, 1, 0.09), box(0.5, 0.4, 0.17, 1, 0.085)),
      union(box(0.64, 0.54, 0.18, 1, 0.09), box(0.36, 0.62, 0.17, 1, 0.085)),
      hill(0.86, 0.015, 3, 2),
    ],
  },
  /** Digital assets. */
  cells: {
    hue: 'violet',
    sun: disc(0.77, 0.36, 0.07),
    layers: [
      union(...[0, 1, 2, 3, 4, 5].map((place) => disc(0.2 + place * 0.19, 0.17, 0.062))),
      union(...[0, 1, 2, 4, 5].map((place) => disc(0.2 + place * 0.19, 0.36, 0.07))),
      union(...[0, 1, 2, 3, 4, 5].map((place) => disc(0.2 + place * 0.19, 0.56, 0.078))),
      hill(0.76, 0.03, 4, 2),
    ],
  },
  /** Cash. */
  coins: {
    hue: 'teal',
    sun: disc(0.82, 0.23, 0.085),
    layers: [
      union(...[0, 1, 2, 3].map((place) => box(0.69, 0.39 + place * 0.1, 0.26, 0.075, 0.037))),
      union(...[0, 1, 2].map((place) => box(0.38, 0.49 + place * 0.1, 0.26, 0.075, 0.037))),
      hill(0.76, 0.02, 3, 0.6),
      hill(0.88, 0.02, 4, 3),
    ],
  },
  /** Figures and news of the markets. */
  columns: {
    hue: 'blue',
    sun: disc(0.92, 0.2, 0.06),
    layers: [
      union(box(0.865, 0.32, 0.11, 1, 0.055), box(0.585, 0.5, 0.11, 1, 0.055)),
      union(box(0.725, 0.42, 0.11, 1, 0.055), box(0.445, 0.58, 0.11, 1, 0.055)),
      box(0.305, 0.68, 0.11, 1, 0.055),
      hill(0.87, 0.015, 3, 0),
    ],
  },
  /** Plans and recurring transfers. */
  steps: {
    hue: 'clay',
    sun: disc(0.9, 0.24, 0.08),
    layers: [
      box(0.78, 0.38, 1, 1, 0.04),
      box(0.6, 0.52, 1, 1, 0.04),
      box(0.42, 0.66, 1.4, 1, 0.04),
      box(-0.2, 0.8, 2, 1, 0.04),
    ],
  },
  /** Retirement. */
  horizon: {
    hue: 'clay',
    sun: disc(0.7, 0.48, 0.19),
    layers: [hill(0.52, 0.008, 3, 0), hill(0.62, 0.03, 3, 1.2), hill(0.74, 0.04, 2.6, 3.6), hill(0.87, 0.03, 3.4, 0)],
  },
  /** Partners, and pages about people. */
  harbour: {
    hue: 'teal',
    sun: disc(0.46, 0.24, 0.075),
    layers: [
      hill(0.5, 0.03, 3, 4),
      (x, y) => Math.max(Math.abs(x - 0.76) * 0.9 - (y - 0.2) * 0.42, y - 0.62),
      (x, y) => Math.max(disc(0.76, 0.5, 0.24)(x, y), 0.655 - y),
      hill(0.74, 0.018, 7, 1),
    ],
  },
  /** First pages. */
  ridge: {
    hue: 'violet',
    sun: disc(0.58, 0.28, 0.1),
    layers: [hill(0.46, 0.06, 3, 1), hill(0.58, 0.06, 3.4, 3.4), hill(0.7, 0.05, 2.6, 5.4), hill(0.84, 0.04, 3.2, 2)],
  },
} satisfies Record<string, Motif>;

export type MotifName = keyof typeof motifs;

const names = Object.keys(motifs) as MotifName[];

/** Smooth step from 0 to 1 between two positions. */
const smoothStep = (from: number, to: number, at: number) => {
  const part = Math.min(1, Math.max(0, (at - from) / (to - from)));
  return part * part * (3 - 2 * part);
};

/**
 * Motif for the right end of a page header. It is smaller and paler, and fades out to the left and below, so that long
 * titles stay readable.
 */
export const drawHeader = (name: string) => {
  const strength = name.endsWith('-night') ? 0.55 : 0.75;
  return drawPhoto(name, 560, 420, (x, y) => strength * smoothStep(0, 0.75, x) * smoothStep(1, 0.45, y));
};

/** Motif as a page background. It is at the bottom, so that the text above stays readable. */
export const drawBackdrop = (name: string) =>
  drawPhoto(name, 430, 932, (_, y) => (name.endsWith('-night') ? 0.5 : 0.6) * smoothStep(0.55, 1, y));

/** Draws a motif by name. "-night" makes it darker. Unknown names always get the same one of the motifs. */
export const drawPhoto = (name: string, width = 1080, height = 810, opacity?: (x: number, y: number) => number) => {
  const wanted = name.replace(/-night$/, '');
  const { hue, sun, layers }: Motif =
    motifs[names.find((motif) => motif === wanted) ?? names[hash(name) % names.length]!];
  const { sky, foot } = hues[hue];
  const dim = (colour: Colour) => (name.endsWith('-night') ? mix([0, 0, 0], colour, 0.62) : colour);
  const papers = layers.map((_, place) => mix(sky, foot, 0.26 + (0.66 * place) / (layers.length - 1)));

  /** Coverage of the pixels in a row by a shape, from left to right. Skips pixels that can't contain an edge. */
  const coverageInRow = (shape: Shape, y: number) => {
    let part = 0;
    let known = 0;
    return (px: number) => {
      if (px < known) return part;
      const distance = height * shape((px - width / 2) / height + 2 / 3, y);
      part = Math.min(1, Math.max(0, 0.5 - distance));
      known = px + Math.max(1, Math.abs(distance) - 0.5);
      return part;
    };
  };

  // Colours change only between rows: each paper gets slightly darker towards the bottom.
  const rows = Array.from({ length: height }, (_, row) => {
    const y = row / height;
    return {
      y,
      behind: dim(mix(sky, foot, 0.16 * (1 - y))),
      shine: coverageInRow(sun, y),
      papers: papers.map((paper) => dim(mix(paper, foot, 0.3 * y * y))),
      covers: layers.map((layer) => coverageInRow(layer, y)),
    };
  });
  const light = dim(SUN);

  return encodePng(width, height, (px, py) => {
    const row = rows[py]!;
    // Frontmost paper that covers this pixel completely.
    let place = layers.length - 1;
    while (place >= 0 && row.covers[place]!(px) < 1) place--;
    let colour = place < 0 ? mix(row.behind, light, row.shine(px)) : row.papers[place]!;
    while (++place < layers.length) {
      const part = row.covers[place]!(px);
      if (part) colour = mix(colour, row.papers[place]!, part);
    }
    return opacity ? [colour[0], colour[1], colour[2], Math.round(255 * opacity(px / width, row.y))] : colour;
  });
};
