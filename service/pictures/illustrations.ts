/*
 * Turns a path on the public host into a picture for the app, or into undefined if the path is
 * unknown. Photos and icons are handed on to `findPicture` under another path, while illustrations
 * are composed here as SVG text. The drawing functions in the table by path share one signature
 * with an ink and a mode: the older ones use the ink, and the app's own drawings use only the
 * mode. An illustration is composed anew on each call.
 */
import {
  DRAWING_SIZE,
  type DrawingName,
  drawings,
  type Ink,
} from '../../src/areas/Onboarding/joining/intro/drawings.data.ts';
import { findPicture } from './draw.ts';

// Illustrations that the app loads from the public host, one for each mode.

const inks = {
  light: { line: '#202124', ground: '#E8EAFD', needle: '#456BF2' },
  dark: { line: '#FFFFFF', ground: '#2A2D3C', needle: '#9CA9F6' },
};

/** Compass for error pages. */
const drawLost = ({ line, ground, needle }: (typeof inks)['light']) => `
<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 216 216" width="216" height="216">
  <circle cx="108" cy="108" r="92" fill="${ground}"/>
  <circle cx="108" cy="108" r="62" fill="none" stroke="${line}" stroke-width="3"/>
  <path d="M108 38v12M108 166v12M38 108h12M166 108h12" stroke="${line}" stroke-width="3" stroke-linecap="round"/>
  <path d="M142 78l-24 40l-20 -20z" fill="${needle}"/>
  <path d="M74 138l24 -40l20 20z" fill="none" stroke="${line}" stroke-width="3" stroke-linejoin="round"/>
</svg>`;

/**
 * Differs from the light inks only in the line colour. The file's name has no mode, so one set
 * must do for both.
 */
const promotionInk = { line: '#26367A', ground: '#E8EAFD', needle: '#456BF2' };

/**
 * Keyed by `Ink` from the drawings' data, so a colour name added there fails the type check until
 * both modes define it.
 */
const newerInks: Record<'light' | 'dark', Record<Ink, string>> = {
  light: { ground: '#F4F1E6', paper: '#FFFFFF', line: '#282C32', accent: '#E2BC3E', faint: '#E4E1D6' },
  dark: { ground: '#2B2922', paper: '#222222', line: '#FFFFFF', accent: '#E2BC3E', faint: '#4A473C' },
};

/** One of the app's own drawings, in the colours of the newer design. */
const drawIntroduction = (name: DrawingName) => (_: unknown, mode: 'light' | 'dark') => {
  const colours = newerInks[mode];
  const paths = drawings[name].map(({ d, fill, stroke, width }: (typeof drawings)[DrawingName][number]) => {
    // A path without a stroke gets no stroke colour, and SVG then draws no outline. The caps and
    // joins below stay on it without effect.
    const line = stroke ? `stroke="${colours[stroke]}" stroke-width="${width}" ` : '';
    return `<path d="${d}" fill="${fill ? colours[fill] : 'none'}" ${line}stroke-linecap="round" stroke-linejoin="round"/>`;
  });
  // View box and size use the same number, so one unit of path data is one pixel, whatever size
  // the name on the host ends with.
  const size = DRAWING_SIZE;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size} ${size}" width="${size}" height="${size}">${paths.join('')}</svg>`;
};

/** Hourglass. */
const drawDelay = ({ line, ground, needle }: (typeof inks)['light']) => `
<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 108 108" width="108" height="108">
  <circle cx="54" cy="54" r="50" fill="${ground}"/>
  <path d="M36 28h36M36 80h36" stroke="${line}" stroke-width="3" stroke-linecap="round"/>
  <path d="M41 28c0 14 10 18 10 26s-10 12 -10 26M67 28c0 14 -10 18 -10 26s10 12 10 26" fill="none" stroke="${line}" stroke-width="3"/>
  <path d="M43 77c2 -9 7 -12 11 -12s9 3 11 12z" fill="${needle}"/>
</svg>`;

/** Identity document with an upload arrow. */
const drawUpload = ({ line, ground, needle }: (typeof inks)['light']) => `
<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 108 108" width="108" height="108">
  <rect x="1" y="16" width="88" height="66" rx="8" fill="${ground}" stroke="${line}" stroke-width="2"/>
  <path d="M11 68a14 14 0 0 1 28 0zM17 42a8 8 0 0 1 16 0a8 8 0 0 1 -16 0" fill="${line}"/>
  <path d="M51 38h26M51 49h26" stroke="${line}" stroke-width="3" stroke-linecap="round"/>
  <circle cx="84" cy="82" r="18" fill="${needle}"/>
  <path d="M84 90v-16m-6 6l6 -6l6 6" fill="none" stroke="${ground}" stroke-width="3" stroke-linecap="round"/>
</svg>`;

/** Opening gift box. */
const drawPresent = ({ line, ground, needle }: (typeof inks)['light']) => `
<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 150 118" width="150" height="118">
  <ellipse cx="75" cy="104" rx="56" ry="8" fill="${ground}"/>
  <circle cx="75" cy="52" r="46" fill="${ground}"/>
  <path d="M43 60h64v40a4 4 0 0 1 -4 4H47a4 4 0 0 1 -4 -4z" fill="${needle}"/>
  <path d="M69 60h12v44H69z" fill="${ground}"/>
  <path d="M36 50l76 -12l2 12l-76 12z" fill="${line}"/>
  <path d="M72 44c-14 -4 -20 -20 -9 -22c8 -1 10 12 9 22c4 -11 12 -19 18 -14c7 6 -4 13 -18 14" fill="none" stroke="${line}" stroke-width="3" stroke-linejoin="round"/>
  <path d="M22 34l6 4M118 16l-5 6M128 60l-8 -1M30 12l3 7M100 8l-1 7" stroke="${needle}" stroke-width="3" stroke-linecap="round"/>
  <circle cx="14" cy="58" r="3" fill="${line}"/><circle cx="136" cy="36" r="3" fill="${line}"/><circle cx="52" cy="8" r="3" fill="${needle}"/>
</svg>`;

/** By their paths on the public host. */
const illustrations: Record<string, (ink: (typeof inks)['light'], mode: 'light' | 'dark') => string> = {
  'large-216/error-lost_216': drawLost,
  'small-108/delay-withdrawal_108': drawDelay,
  'small-108/upload-documents_108': drawUpload,
  'small-108/reward_108': drawPresent,
  'large-216/invest-plan_216': drawIntroduction('plan'),
  'large-216/verify-identity_216': drawIntroduction('identity'),
  'large-216/start-investing_216': drawIntroduction('growth'),
  'small-108/confirm-email_108': drawIntroduction('mail'),
};

/** Names in the icon set for icons on the public host. */
const publicIcons: Record<string, string> = {
  access_time: 'clock',
  done_all: 'checks',
  support_agent: 'headset',
};

/** Names in the icon set for icons of the activity center. */
const activityIcons: Record<string, string> = {
  ac_empty: 'receipt@grey',
  ac_filter_account_light: 'user-circle',
  ac_filter_account_dark: 'user-circle@dark',
  ac_filter_date_light: 'calendar-blank',
  ac_filter_date_dark: 'calendar-blank@dark',
  ac_filter_category_light: 'squares-four',
  ac_filter_category_dark: 'squares-four@dark',
  ac_filter_strategy_light: 'chart-pie-slice',
  ac_filter_strategy_dark: 'chart-pie-slice@dark',
};

/**
 * Returns at the first match. A pattern that doesn't match leaves its name as an empty string,
 * which is a key of no table, so control falls through to the next pattern and in the end to
 * undefined.
 */
export const findIllustration = (path: string) => {
  if (path.endsWith('/chapter_complete_bg.jpg')) return findPicture('/pictures/photo/ridge.png');
  if (path.endsWith('/hero-placeholder-light.png')) return findPicture('/pictures/photo/horizon.png');
  if (path.endsWith('/hero-placeholder-dark.png')) return findPicture('/pictures/photo/horizon-night.png');
  // A single drawing for light and dark drawers.
  if (path === '/images/promos/v1/promos_graphic.svg') {
    return { type: 'image/svg+xml', body: Buffer.from(drawPresent(promotionInk)) };
  }
  const [, icon = '', dark] = /^\/library\/icons\/([a-z_]+?)(_dark)?\.svg$/.exec(path) ?? [];
  // Own keys only: `constructor` fits the pattern too, and a plain lookup would find the inherited
  // function.
  if (Object.hasOwn(publicIcons, icon))
    return findPicture(`/pictures/glyph/${publicIcons[icon]}${dark ? '@dark' : ''}.svg`);
  // Here the mode stays in the key, since `ac_empty` has none: `/images/ac_filter_date_dark.svg`
  // is looked up as `ac_filter_date_dark` and gives `calendar-blank@dark`.
  const [, activityIcon = ''] = /^\/images\/(ac_[a-z_]+)\.svg$/.exec(path) ?? [];
  if (Object.hasOwn(activityIcons, activityIcon))
    return findPicture(`/pictures/glyph/${activityIcons[activityIcon]}.svg`);
  // The name keeps its folder and size: `large-216/error-lost_216_dark.svg` gives
  // `large-216/error-lost_216` and `dark`.
  const [, name = '', mode] = /^\/images\/rebrand\/illustrations\/(.+)_(light|dark)\.svg$/.exec(path) ?? [];
  const draw = Object.hasOwn(illustrations, name) ? illustrations[name] : undefined;
  // Once a drawing is found, the pattern has matched and the mode is one of the two. The
  // comparison tells the compiler so, which lets `mode` index `inks` below.
  if (!draw || (mode !== 'light' && mode !== 'dark')) return undefined;
  return { type: 'image/svg+xml', body: Buffer.from(draw(inks[mode], mode)) };
};
