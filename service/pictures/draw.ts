import { existsSync, readFileSync } from 'node:fs';

import { wordmark } from '../../src/design/foundations/icons/wordmark.data.ts';
import { drawConfetti } from './confetti.ts';
import { drawBackdrop, drawHeader, drawPhoto, hash } from './photo.ts';
import { drawPortrait } from './portrait.ts';
import { drawWide } from './wideDrawings.ts';

const svg = (size: number, body: string) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size} ${size}" width="${size}" height="${size}">${body}</svg>`,
  );

const inks: Record<string, string> = { dark: '#FFFFFF', grey: '#9C9BA0' };
const ink = (name: string) => inks[name] ?? '#202124';

const GLYPHS = 'node_modules/@phosphor-icons/core/assets/regular';

/** Icon from the same icon set as the app's. "@dark" makes it white, "@grey" suits both modes. */
const drawGlyph = (name: string) => {
  const [glyph = '', theme = 'light'] = name.split('@');
  const file = `${GLYPHS}/${glyph}.svg`;
  if (!/^[a-z-]+$/.test(glyph) || !existsSync(file)) return undefined;
  const drawing = readFileSync(file, 'utf8').replace('currentColor', ink(theme));
  return Buffer.from(drawing.replace('<svg ', '<svg width="24" height="24" '));
};

/** The service's name, for light or dark backgrounds. */
const drawWordmark = (theme: string) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 32" width="100" height="32"><path fill="${ink(theme)}" d="${wordmark}"/></svg>`,
  );

const badgeColours = ['#3A5BD9', '#1E7F6B', '#B4590E', '#7A4BB5', '#B23A5E', '#2C6E9B'];

const white = 'fill="none" stroke="#FFFFFF" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"';

/** Icon of cash from the list of strategies, for lists of companies and funds. */
const cashMark = [
  '#A6F3DF',
  // Phones don't render nested SVG elements.
  `<g fill="${ink('light')}" transform="translate(12 12) scale(0.09375)">${String(drawGlyph('coins')).replaceAll(/<\/?svg[^>]*>/g, '')}</g>`,
];

/** White symbols on coloured badges of known organisations and their neighbours in lists. */
const marks = new Map(
  Object.entries({
    velor: ['#26367A', `<path fill="#FFFFFF" transform="translate(8 18.9) scale(0.32)" d="${wordmark}"/>`],
    'harbor row': ['#1E6A74', `<path ${white} d="M24 11v18M24 13l9 14H24M14 32q10 9 20 0z"/>`],
    'cash reserve': cashMark,
    'fund-cash-reserve': cashMark,
    'granite retirement': ['#684038', `<path ${white} d="M11 33l9-16 6 10 3-5 8 11z"/>`],
    'lakeside plans': ['#3A5BD9', `<path ${white} d="M12 20q6-5 12 0t12 0M12 27q6-5 12 0t12 0M12 34q6-5 12 0t12 0"/>`],
    'your retirement savings': [
      '#7A4BB5',
      `<path ${white} d="M24 13c5 0 8 7 8 12a8 8 0 0 1-16 0c0-5 3-12 8-12zM12 29c3 9 21 9 24 0"/>`,
    ],
    'on its way': ['#456BF2', `<path ${white} d="M13 24h21M26 16l8 8-8 8"/>`],
    calendar: ['#606165', `<path ${white} d="M14 16h20v19H14zM14 22h20M19 12v6M29 12v6"/>`],
    cash: cashMark,
  }),
);

/** Round badge with a dot pattern derived from the name, unless it has its own symbol. */
const drawBadge = (name: string) => {
  const own = marks.get(name.replaceAll('%20', ' ').toLowerCase());
  if (own) return svg(48, `<circle cx="24" cy="24" r="24" fill="${own[0]}"/>${own[1]}`);
  const seed = hash(name);
  const dots = Array.from({ length: 15 }, (_, place) => {
    const column = place % 3;
    const row = Math.floor(place / 3);
    if (!((seed >> place) & 1)) return '';
    const mirrored = column === 2 ? [2] : [column, 4 - column];
    return mirrored.map((x) => `<circle cx="${12 + x * 6}" cy="${12 + row * 6}" r="2.6"/>`).join('');
  }).join('');
  const ground = badgeColours[seed % badgeColours.length];
  return svg(48, `<circle cx="24" cy="24" r="24" fill="${ground}"/><g fill="#FFFFFF">${dots}</g>`);
};

const kinds: Record<string, { extension: string; type: string; draw: (name: string) => Buffer | undefined }> = {
  photo: { extension: '.png', type: 'image/png', draw: (name) => drawPhoto(name) },
  header: { extension: '.png', type: 'image/png', draw: drawHeader },
  backdrop: { extension: '.png', type: 'image/png', draw: drawBackdrop },
  confetti: { extension: '.png', type: 'image/png', draw: drawConfetti },
  portrait: { extension: '.png', type: 'image/png', draw: (name) => drawPortrait(name) },
  badge: { extension: '.svg', type: 'image/svg+xml', draw: drawBadge },
  glyph: { extension: '.svg', type: 'image/svg+xml', draw: drawGlyph },
  drawing: { extension: '.svg', type: 'image/svg+xml', draw: drawWide },
  wordmark: { extension: '.svg', type: 'image/svg+xml', draw: drawWordmark },
};

const drawn = new Map<string, { type: string; body: Buffer }>();

/** Paths of the public host. Each gets a picture, even if its name is unknown here. */
const PUBLIC = /^\/(images|library\/icons|ui)\/(.+\/)?/;

/** Path of the cash icon in the app, which colours it like those of the strategies. */
const CASH_ICON = '/images/strategy-info/cash/cash-logo.svg';

const kindOf = (path: string) => {
  if (path.startsWith('/ui/confetti-')) return 'confetti';
  return path.endsWith('.svg') ? 'badge' : 'photo';
};

/** Finds the picture for a path such as "/pictures/photo/lake.png" or "/images/logo.svg". */
export const findPicture = (path: string) => {
  const known = drawn.get(path);
  if (known) return known;
  const address = path === CASH_ICON ? '/pictures/glyph/coins.svg' : path.replace(PUBLIC, `/pictures/${kindOf(path)}/`);
  const [, , kind = '', file = ''] = address.split('/');
  const found = Object.hasOwn(kinds, kind) ? kinds[kind] : undefined;
  if (!found || !file.endsWith(found.extension)) return undefined;
  const body = found.draw(file.slice(0, -found.extension.length));
  if (!body) return undefined;
  const picture = { type: found.type, body };
  if (drawn.size < 500) drawn.set(path, picture);
  return picture;
};
