// Copies the app's icons from the icon package. To add one, put its name in a list, run `node tools/make-glyphs.mjs`,
// and create the icon in src/design/foundations/icons. "/fill", "/bold" and "/light" select a weight.
import { execFileSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

// Icons of the first page, icons that other pages draw with `VelorIcon`, and those that only `Icon` and `DynamicIcons`
// use.
const files = {
  glyphs: `
    arrow-down arrow-up arrows-clockwise arrows-left-right bell calendar-blank caret-left caret-right chart-bar
    chart-pie-slice chart-scatter chat-circle-dots clock clock-counter-clockwise currency-circle-dollar
    currency-circle-dollar/fill envelope-simple funnel-simple gift house info link-break minus-circle percent
    play-circle plus-circle rocket-launch stack target tray user warning x
  `,
  moreGlyphs: `
    arrow-left arrow-line-down arrow-line-up arrow-right arrows-out-simple bank chart-line-up check
    check-circle/fill currency-dollar eye eye-slash lock-simple money pause pencil-simple phone play plus repeat
    skip-forward sliders-horizontal sparkle/fill thumbs-down thumbs-down/fill thumbs-up thumbs-up/fill
    warning-circle
  `,
  olderGlyphs: `
    arrow-circle-right arrow-circle-up arrow-counter-clockwise arrows-in arrows-out camera-plus chat-circle
    circle-dashed coins dots-nine download-simple exclamation-mark facebook-logo fast-forward file-pdf folder
    gear heart/fill highlighter image-square instagram-logo lifebuoy linkedin-logo list magnifying-glass
    medium-logo minus paper-plane-right pause/fill play/bold play/fill play/light prohibit rewind speaker-high
    trash trophy twitter-logo warning-circle/fill wrench
  `,
};

const pathOf = (name) => {
  const [drawing, weight = 'regular'] = name.split('/');
  const file = weight === 'regular' ? drawing : `${drawing}-${weight}`;
  const svg = readFileSync(
    new URL(`../node_modules/@phosphor-icons/core/assets/${weight}/${file}.svg`, import.meta.url),
    'utf8',
  );
  const path = svg.match(/<svg[^>]*><path d="([^"]+)"\/><\/svg>/);
  if (!path) throw new Error(`${name} is more than one path`);
  return path[1];
};

const header =
  '// Made by tools/make-glyphs.mjs from @phosphor-icons/core (MIT licence). One filled path each, in a box of 256.';
const entries = (names) =>
  names
    .trim()
    .split(/\s+/)
    .map((name) => `'${name}': '${pathOf(name)}',`);

const write = (file, lines) => {
  const target = fileURLToPath(new URL(`../src/design/foundations/icons/${file}.data.ts`, import.meta.url));
  writeFileSync(target, [header, ...lines].join('\n'));
  execFileSync('npx', ['oxfmt', target]);
};

write('glyphs', ['export const glyphs = {', ...entries(files.glyphs), '};']);
write('moreGlyphs', ['export const moreGlyphs = {', ...entries(files.moreGlyphs), '};']);
write('olderGlyphs', [
  "import { glyphs } from './glyphs.data';",
  "import { moreGlyphs } from './moreGlyphs.data';",
  'export const olderGlyphs = {',
  '...glyphs,',
  '...moreGlyphs,',
  ...entries(files.olderGlyphs),
  '};',
  'export type OlderGlyph = keyof typeof olderGlyphs;',
]);
