// Draws the app's icons and splash images from the letter of the wordmark.
import { launchChromium } from '../e2e/chromium.ts';

const letter = 'M14.3 31.4L9.2 31.4L0 9L5.1 9L11.7 25.6L18.3 9L23.5 9Z';
const SIZE = 1024;

const draw = (colour, share, ground = 'transparent') => {
  const scale = (SIZE * share) / 23.5;
  const [x, y] = [(SIZE - 23.5 * scale) / 2, (SIZE - 22.4 * scale) / 2 - 9 * scale];
  return `<body style="margin:0;background:${ground}"><svg width="${SIZE}" height="${SIZE}">
    <path fill="${colour}" transform="translate(${x} ${y}) scale(${scale})" d="${letter}"/></svg>`;
};

const pictures = {
  // The stores reject transparent icons.
  'icon.png': draw('#FFFFFF', 0.5, '#202124'),
  // Phones crop this icon to a circle or another shape.
  'adaptive-icon.png': draw('#FFFFFF', 0.34),
  'splash-light.png': draw('#202124', 0.6),
  'splash-dark.png': draw('#FFFFFF', 0.6),
};

const browser = await launchChromium();
const page = await browser.newPage({ viewport: { width: SIZE, height: SIZE } });
for (const [name, html] of Object.entries(pictures)) {
  await page.setContent(html);
  await page.screenshot({ path: `assets/app/${name}`, omitBackground: name !== 'icon.png' });
}
await browser.close();
