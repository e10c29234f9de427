// Keep this file free of imports: the local service uses it, too.

export type Ink = 'ground' | 'paper' | 'line' | 'accent' | 'faint';

type Shape = { d: string; fill?: Ink; stroke?: Ink; width?: number };

export const DRAWING_SIZE = 216;

const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;

const box = (x: number, y: number, w: number, h: number, r: number) => {
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
  return (
    `M${x + r} ${y}h${w - 2 * r}${corner(r, r)}v${h - 2 * r}${corner(-r, r)}` +
    `h${2 * r - w}${corner(-r, -r)}v${2 * r - h}${corner(r, -r)}Z`
  );
};

const ground: Shape = { d: circle(108, 108, 96), fill: 'ground' };
const paper = (d: string): Shape => ({ d, fill: 'paper', stroke: 'line', width: 2.5 });
const bar = (x: number, y: number, w: number, fill: Ink): Shape => ({ d: box(x, y, w, 6, 3), fill });
const slider = (y: number, knob: number): Shape[] => [
  { d: `M76 ${y}H140`, stroke: 'faint', width: 4 },
  { d: `M76 ${y}H${knob}`, stroke: 'accent', width: 4 },
  { d: circle(knob, y, 6), fill: 'paper', stroke: 'line', width: 2.5 },
];

/** Drawings by motif. Later shapes cover earlier ones. */
export const drawings = {
  /** Document with a ring chart and two sliders. */
  plan: [
    ground,
    paper(box(58, 38, 100, 140, 10)),
    { d: circle(108, 82, 22), stroke: 'faint', width: 12 },
    { d: 'M108 60a22 22 0 1 1 -20.7 29.5', stroke: 'accent', width: 12 },
    ...slider(130, 118),
    ...slider(154, 96),
  ],
  /** Identity card with a check mark. */
  identity: [
    ground,
    paper(box(34, 62, 148, 92, 10)),
    { d: circle(70, 97, 11), fill: 'accent' },
    { d: 'M50 134a20 20 0 0 1 40 0Z', fill: 'accent' },
    bar(106, 86, 56, 'line'),
    bar(106, 102, 40, 'faint'),
    bar(106, 118, 48, 'faint'),
    { d: circle(166, 150, 24), fill: 'ground' },
    { d: circle(166, 150, 19), fill: 'accent' },
    { d: 'M157 150.5l6.5 6.5l12 -13', stroke: 'paper', width: 3.5 },
  ],
  /** Plant that grows from coins. */
  growth: [
    ground,
    { d: 'M108 130V68', stroke: 'line', width: 2.5 },
    { d: 'M108 86c0 -24 16 -36 40 -36c0 24 -16 36 -40 36Z', fill: 'accent' },
    paper('M108 108c0 -19 -13 -28 -32 -28c0 19 13 28 32 28Z'),
    paper(box(76, 128, 64, 14, 7)),
    paper(box(70, 142, 64, 14, 7)),
    paper(box(78, 156, 64, 14, 7)),
  ],
  /** Phone with a notification. */
  notification: [
    ground,
    paper(box(70, 34, 76, 148, 14)),
    bar(96, 46, 24, 'line'),
    bar(86, 128, 44, 'faint'),
    bar(86, 144, 30, 'faint'),
    paper(box(38, 72, 140, 42, 10)),
    { d: circle(60, 93, 10), fill: 'accent' },
    bar(80, 83, 62, 'line'),
    bar(80, 97, 82, 'faint'),
    { d: circle(178, 72, 9), fill: 'accent' },
  ],
  /** Envelope with a check mark. */
  mail: [
    ground,
    paper(box(44, 66, 128, 88, 10)),
    { d: 'M48 72l52 44a12 12 0 0 0 16 0l52 -44', stroke: 'line', width: 2.5 },
    { d: circle(168, 146, 22), fill: 'ground' },
    { d: circle(168, 146, 17), fill: 'accent' },
    { d: 'M160 146.5l6 6l11 -12', stroke: 'paper', width: 3.5 },
  ],
} satisfies Record<string, Shape[]>;

export type DrawingName = keyof typeof drawings;
