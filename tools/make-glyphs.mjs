// Copies the drawings that the app uses out of the icon package. To add one: put its name in the list, run
// `node tools/make-glyphs.mjs`, and name it in a table of src/design/foundations/icons. "/fill", "/bold" and "/light"
// choose a weight.
import { execFileSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const names = `
  arrow-circle-right arrow-circle-up arrow-counter-clockwise arrow-down arrow-left arrow-line-down
  arrow-line-up arrow-right arrow-up arrows-clockwise arrows-in arrows-left-right arrows-out arrows-out-simple
  bank bell calendar-blank camera-plus caret-left caret-right chart-bar chart-line-up chart-pie-slice
  chart-scatter chat-circle chat-circle-dots check check-circle/fill circle circle-dashed clock
  clock-counter-clockwise coins currency-circle-dollar currency-circle-dollar/fill currency-dollar dots-nine
  download-simple envelope-simple exclamation-mark eye eye-slash facebook-logo fast-forward file-pdf folder funnel-simple gear
  gift heart/fill highlighter house image-square info instagram-logo lifebuoy link-break linkedin-logo list lock-simple
  magnifying-glass medium-logo minus minus-circle money paper-plane-right pause pause/fill pencil-simple
  percent phone play play-circle play/bold play/fill play/light plus plus-circle prohibit repeat rewind
  rocket-launch shield-check shield-check/fill skip-forward sliders-horizontal sparkle/fill speaker-high stack
  target thumbs-down thumbs-down/fill thumbs-up thumbs-up/fill trash tray trend-down trend-up trophy
  twitter-logo user warning warning-circle warning-circle/fill wrench x
`;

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

const lines = names
  .trim()
  .split(/\s+/)
  .map((name) => `  '${name}': '${pathOf(name)}',\n`);

const target = fileURLToPath(new URL('../src/design/foundations/icons/glyphs.data.ts', import.meta.url));
writeFileSync(
  target,
  `// Made by tools/make-glyphs.mjs from @phosphor-icons/core (MIT licence). One filled path each, in a box of 256.\nexport const glyphs = {\n${lines.join('')}};\n`,
);
execFileSync('npx', ['oxfmt', target]);
