/*
 * Holds the reward illustrations as plain data: each exported drawing pairs the size of its box
 * with a list of shapes in absolute coordinates. The order of the shapes matters, since SVG paints
 * later ones on top: the ground disc comes first, and details follow the bodies they sit on. The
 * portrait drawings both end with the same present, so a change to it shows in both.
 */
import type { Shape } from '../../../design/foundations/icons/LineDrawing';

/**
 * Draws two half circles, from the leftmost point to the right and back, because SVG leaves out an
 * arc that ends where it starts. For example, circle(67.5, 92, 64) starts at x 3.5, runs to 131.5
 * and returns.
 */
const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;

/**
 * The paper fill covers whatever was drawn before, so an outlined body hides the lines that run
 * behind it.
 */
const outlined = (d: string): Shape => ({ d, fill: 'paper', stroke: 'line', width: 2.5 });

/** A closed present with a ribbon. */
const present: Shape[] = [
  outlined('M32 134h71v48a4 4 0 0 1 -4 4h-63a4 4 0 0 1 -4 -4Z'),
  { d: 'M60 135h15v50h-15Z', fill: 'accent' },
  outlined('M28 118h79a3 3 0 0 1 3 3v10a3 3 0 0 1 -3 3h-79a3 3 0 0 1 -3 -3v-10a3 3 0 0 1 3 -3Z'),
  { d: 'M60 119h15v14h-15Z', fill: 'accent' },
];

/**
 * The present spans x 25 to 110 and ends at y 186, so it is centred on 67.5, half of this width,
 * and needs no offset in either drawing.
 */
const PORTRAIT = [135, 200] as const;

/** A plant that grows out of the present. */
export const growingPresent = {
  box: PORTRAIT,
  shapes: [
    { d: circle(67.5, 92, 64), fill: 'ground' },
    { d: 'M67.5 118V52', stroke: 'line', width: 2.5 },
    { d: 'M67.5 74c0 -21 14 -31 35 -31c0 21 -14 31 -35 31Z', fill: 'accent' },
    outlined('M67.5 98c0 -18 -12 -26 -30 -26c0 18 12 26 30 26Z'),
    outlined(circle(67.5, 37, 15)),
    { d: 'M67.5 31v12M61.500 37h12', stroke: 'accent', width: 3 },
    ...present,
  ] satisfies Shape[],
};

/** A clock above the present. */
export const waitingPresent = {
  box: PORTRAIT,
  shapes: [
    { d: circle(67.5, 92, 64), fill: 'ground' },
    outlined(circle(67.5, 66, 31)),
    { d: 'M67.5 48v18l12 9', stroke: 'accent', width: 3.5 },
    { d: 'M67.5 39v3M67.5 90v3M40.5 66h3M91.5 66h3', stroke: 'line', width: 2.5 },
    ...present,
  ] satisfies Shape[],
};

/** A rising bar chart with a check mark. */
export const investedReward = {
  box: [212, 212] as const,
  shapes: [
    { d: circle(106, 106, 100), fill: 'ground' },
    outlined('M50 120h24v42h-24Z'),
    outlined('M94 96h24v66h-24Z'),
    { d: 'M138 66h24v96h-24Z', fill: 'accent', stroke: 'line', width: 2.5 },
    { d: 'M38 162h136', stroke: 'line', width: 2.5 },
    { d: 'M48 92c28 -4 52 -18 74 -44', stroke: 'line', width: 2.5 },
    { d: 'M108 47l15 0l0 15', stroke: 'line', width: 2.5 },
    outlined(circle(164, 160, 21)),
    { d: 'M155 160.500l6.500 6.500l12 -13', stroke: 'accent', width: 3.5 },
  ] satisfies Shape[],
};

/** A large present with coins falling around it. */
export const cashReward = {
  box: [375, 375] as const,
  shapes: [
    { d: circle(187.5, 187.5, 176), fill: 'ground' },
    outlined('M112 222h151v98a8 8 0 0 1 -8 8h-135a8 8 0 0 1 -8 -8Z'),
    { d: 'M172 223h31v104h-31Z', fill: 'accent' },
    outlined('M102 188h171a6 6 0 0 1 6 6v22a6 6 0 0 1 -6 6h-171a6 6 0 0 1 -6 -6v-22a6 6 0 0 1 6 -6Z'),
    { d: 'M172 189h31v32h-31Z', fill: 'accent' },
    {
      d: 'M187.500 188c-38 -6 -56 -52 -28 -58c22 -3 30 32 28 58c8 -34 30 -56 48 -44c20 16 -10 42 -48 44',
      stroke: 'line',
      width: 2.5,
    },
    outlined(circle(96, 118, 22)),
    { d: 'M96 108v20M86 118h20', stroke: 'accent', width: 4 },
    outlined(circle(286, 96, 26)),
    { d: 'M286 84v24M274 96h24', stroke: 'accent', width: 4 },
    outlined(circle(196, 72, 16)),
    { d: 'M196 64.500v15M188.500 72h15', stroke: 'accent', width: 3 },
    { d: 'M60 176l8 10M316 160l-9 9M138 58l6 9M246 42l-5 10', stroke: 'line', width: 3 },
  ] satisfies Shape[],
};
