// Copies the drawings that the app uses out of the icon package. To add one: put its name in the first list, run
// `node tools/make-glyphs.mjs`, and name it in `VelorIcon`. "/fill", "/bold" and "/light" choose a weight.
import { execFileSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

// The second list holds what only `Icon` and `DynamicIcons` draw: the first page does without.
const files = {
  glyphs: `
    arrow-down arrow-left arrow-line-down arrow-line-up arrow-right arrow-up arrows-clockwise arrows-left-right
    arrows-out-simple bank bell calendar-blank caret-left caret-right chart-bar chart-line-up chart-pie-slice
    chart-scatter chat-circle-dots check check-circle/fill clock clock-counter-clockwise currency-circle-dollar
    currency-circle-dollar/fill currency-dollar envelope-simple eye eye-slash funnel-simple gift house info
    link-break lock-simple minus-circle money pause pencil-simple percent phone play play-circle plus
    plus-circle prohibit repeat rocket-launch skip-forward sliders-horizontal sparkle/fill stack target
    thumbs-down thumbs-down/fill thumbs-up thumbs-up/fill tray user warning warning-circle x
  `,
  olderGlyphs: `
    arrow-circle-right arrow-circle-up arrow-counter-clockwise arrows-in arrows-out camera-plus chat-circle
    circle-dashed coins dots-nine download-simple exclamation-mark facebook-logo fast-forward file-pdf folder
    gear heart/fill highlighter image-square instagram-logo lifebuoy linkedin-logo list magnifying-glass
    medium-logo minus paper-plane-right pause/fill play/bold play/fill play/light rewind speaker-high trash
    trophy twitter-logo warning-circle/fill wrench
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

write('glyphs', [
  'export const glyphs = {',
  ...entries(files.glyphs),
  '};',
  'export type GlyphName = keyof typeof glyphs;',
]);
write('olderGlyphs', [
  "import { glyphs } from './glyphs.data';",
  '/** Those of `VelorIcon`, and those that only the older tables have. */',
  'export const olderGlyphs = {',
  '...glyphs,',
  ...entries(files.olderGlyphs),
  '};',
  'export type OlderGlyph = keyof typeof olderGlyphs;',
]);
