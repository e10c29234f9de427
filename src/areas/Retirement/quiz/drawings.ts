import type { Shape } from '../../../design/foundations/icons/LineDrawing';

const box = [104, 104] as const;

const round = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;

const ground: Shape = { d: round(52, 52, 50), fill: 'ground' };
const sheet: Shape = {
  d: 'M32 22h30l14 14v46a4 4 0 0 1 -4 4h-40a4 4 0 0 1 -4 -4v-56a4 4 0 0 1 4 -4z',
  fill: 'paper',
  stroke: 'line',
  width: 2,
};
const fold: Shape = { d: 'M62 22v14h14', stroke: 'line', width: 2 };

/** Checklist with one checked item. */
export const checklist = {
  box,
  shapes: [
    ground,
    sheet,
    fold,
    { d: 'M38 46l4 4l7 -8', stroke: 'accent', width: 3 },
    { d: 'M55 46h12M55 60h12M55 74h12', stroke: 'line', width: 2 },
    { d: 'M38 56h8v8h-8zM38 70h8v8h-8z', stroke: 'line', width: 2 },
  ],
} satisfies { box: typeof box; shapes: Shape[] };

/** Egg in a nest, with a check mark. */
export const approved = {
  box,
  shapes: [
    ground,
    { d: 'M52 22c12 0 20 18 20 30a20 20 0 0 1 -40 0c0 -12 8 -30 20 -30z', fill: 'paper', stroke: 'line', width: 2 },
    { d: 'M22 62c8 24 52 24 60 0M28 68c10 18 38 18 48 0', stroke: 'line', width: 2 },
    { d: 'M43 50l7 7l12 -14', stroke: 'accent', width: 4 },
  ],
} satisfies typeof checklist;

/** Document under a magnifying glass. */
export const inReview = {
  box,
  shapes: [
    ground,
    sheet,
    fold,
    { d: 'M38 44h20M38 54h12M38 64h8', stroke: 'line', width: 2 },
    { d: round(62, 64, 14), fill: 'paper', stroke: 'accent', width: 3 },
    { d: 'M72 74l12 12', stroke: 'accent', width: 4 },
  ],
} satisfies typeof checklist;

/** Signpost with two directions. */
export const notRecommended = {
  box,
  shapes: [
    ground,
    { d: 'M52 24v62M40 86h24', stroke: 'line', width: 3 },
    { d: 'M30 32h40v16h-40l-8 -8z', fill: 'paper', stroke: 'accent', width: 3 },
    { d: 'M34 54h40l8 8l-8 8h-40z', fill: 'paper', stroke: 'line', width: 2 },
  ],
} satisfies typeof checklist;

/** Document with an upload arrow. */
export const upload = {
  box,
  shapes: [
    ground,
    sheet,
    fold,
    { d: 'M38 44h14M38 54h24', stroke: 'line', width: 2 },
    { d: 'M52 80v-18m-8 8l8 -8l8 8', stroke: 'accent', width: 3 },
  ],
} satisfies typeof checklist;
