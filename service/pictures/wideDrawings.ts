/**
 * Composes wide SVG drawings in the colours of a light or dark theme. `drawWide` splits the name,
 * looks up a drawing and an ink, and puts the result into a frame of 390 by 170, so the drawing
 * functions return only inner elements, with coordinates made for that frame.
 */
const inks = {
  light: { line: '#202124', faint: '#C9CBD3', ground: '#E9EEFE', accent: '#5E8BFF' },
  dark: { line: '#FFFFFF', faint: '#5B5D66', ground: '#2C3550', accent: '#9CA9F6' },
};

type Ink = (typeof inks)['light'];

/**
 * The side comes first and the ellipse of the top after it, since later elements cover earlier
 * ones. `x` is the left edge and `y` the middle of the top.
 */
const coin = (x: number, y: number, { line, ground }: Ink) =>
  `<path d="M${x} ${y}v9a26 8 0 0 0 52 0v-9" fill="${ground}" stroke="${line}" stroke-width="1.5"/><ellipse cx="${x + 26}" cy="${y}" rx="26" ry="8" fill="${ground}" stroke="${line}" stroke-width="1.5"/>`;

/**
 * Stacks from the bottom up, so each coin covers part of the one below. Three coins have their
 * tops at 138, 127 and 116.
 */
const pile = (x: number, height: number, ink: Ink) =>
  Array.from({ length: height }, (_, place) => coin(x, 138 - place * 11, ink)).join('');

/** Growing piles of coins. */
const drawFees = (ink: Ink) => `
<path d="M24 151H366" stroke="${ink.faint}" stroke-width="1.5" stroke-linecap="round"/>
${[2, 3, 5, 7, 10].map((height, place) => pile(36 + place * 66, height, ink)).join('')}
<path d="M62 88C150 84 240 60 318 14m-13 -1l13 1l-4 13" fill="none" stroke="${ink.accent}" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>`;

/** Two lines to the same point: one with swings, one almost straight. */
const drawVolatility = (ink: Ink) => `
<path d="M24 150H366M24 108H366M24 66H366M24 24H366" stroke="${ink.faint}" stroke-width="1" stroke-dasharray="2 6"/>
<path d="M24 132C48 132 52 74 78 74S104 146 132 146S160 52 190 52S218 118 246 118S276 26 302 26S338 62 366 40" fill="none" stroke="${ink.faint}" stroke-width="3" stroke-linecap="round"/>
<path d="M24 132C90 124 110 108 170 100S270 74 366 40V150H24z" fill="${ink.ground}" opacity="0.8"/>
<path d="M24 132C90 124 110 108 170 100S270 74 366 40" fill="none" stroke="${ink.accent}" stroke-width="4" stroke-linecap="round"/>
<circle cx="366" cy="40" r="7" fill="${ink.accent}"/>`;

const drawings: Record<string, (ink: Ink) => string> = { fees: drawFees, volatility: drawVolatility };

/** Drawing for the whole width of a page. "@dark" suits dark backgrounds. */
export const drawWide = (name: string) => {
  const [drawing = '', theme = 'light'] = name.split('@');
  const draw = Object.hasOwn(drawings, drawing) ? drawings[drawing] : undefined;
  // `fees` is light, `fees@dark` is dark, and `fees@blue` gives undefined.
  if (!draw || !Object.hasOwn(inks, theme)) return undefined;
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 390 170">${draw(inks[theme as keyof typeof inks])}</svg>`,
  );
};
