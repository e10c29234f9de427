// Records the films of the local service in Chromium, in real time:
//   node tools/make-films.mjs [NAME]
// They are placeholders for real films. Each has its own colour and tone, to tell them apart.
import { writeFileSync } from 'node:fs';

import { launchChromium } from '../e2e/chromium.ts';
import { findIllustration } from '../service/pictures/illustrations.ts';

/** The rewards page shows the same gift until its film plays, 150 points wide in a frame of 177 by 140. */
const gift = (mode, background) => {
  const { body } = findIllustration(`/images/rebrand/illustrations/small-108/reward_108_${mode}.svg`);
  return { size: [354, 280], picture: `data:image/svg+xml;base64,${body.toString('base64')}`, background, tone: 330 };
};

const films = {
  Welcome_Vertical: { hue: 231 },
  TheTeam_Vertical: { hue: 262 },
  PlatformPartnerships_Vertical: { hue: 205 },
  Personalization_Vertical: { hue: 158 },
  AssetClasses_Vertical: { hue: 28 },
  Content_Vertical: { hue: 340 },
  NextSteps_Vertical: { hue: 300 },
  rewards_light: gift('light', '#FFFFFF'),
  rewards_dark: gift('dark', '#1E1E1E'),
  other: { hue: 231, seconds: 30, size: [480, 480], tone: 220 },
};

/** Runs in the page. */
const record = async ({
  hue,
  seconds = 3,
  size: [width, height] = [360, 640],
  tone = 150 + hue,
  picture,
  background,
}) => {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const ink = canvas.getContext('2d');
  const image = Object.assign(new Image(), picture && { src: picture });
  if (picture) await image.decode();
  /** Hops twice, and rests at the beginning and at the end. */
  const drawPicture = (time) => {
    const hop = time > 0.5 && time < 2.5 ? Math.abs(Math.sin((time - 0.5) * Math.PI)) : 0;
    ink.fillStyle = background;
    ink.fillRect(0, 0, width, height);
    ink.drawImage(image, (width - 300) / 2, (height - 235) / 2 - hop * 16, 300, 235);
  };
  const drawLandscape = (time) => {
    const sky = ink.createLinearGradient(0, 0, 0, height);
    sky.addColorStop(0, `hsl(${hue} 45% 14%)`);
    sky.addColorStop(0.75, `hsl(${hue + 16} 48% 46%)`);
    ink.fillStyle = sky;
    ink.fillRect(0, 0, width, height);
    const [sunX, sunY] = [width * 0.68, height * (0.34 - time * 0.002)];
    const light = ink.createRadialGradient(sunX, sunY, 0, sunX, sunY, width * 0.7);
    light.addColorStop(0, `hsl(${hue + 30} 80% 88% / 0.9)`);
    light.addColorStop(0.12, `hsl(${hue + 30} 80% 86% / 0.85)`);
    light.addColorStop(0.13, `hsl(${hue + 30} 70% 80% / 0.3)`);
    light.addColorStop(1, `hsl(${hue + 30} 70% 80% / 0)`);
    ink.fillStyle = light;
    ink.fillRect(0, 0, width, height);
    for (const depth of [0, 1, 2, 3]) {
      ink.fillStyle = `hsl(${hue + 8 - depth * 4} 44% ${40 - depth * 9}%)`;
      ink.beginPath();
      ink.moveTo(0, height);
      for (let x = 0; x <= width; x += 6) {
        const far = x / (width * (0.34 - depth * 0.05)) + time * (0.12 + depth * 0.06) + depth * 2;
        const swell = Math.sin(far) + 0.35 * Math.sin(far * 2.3 + depth);
        ink.lineTo(x, height * (0.56 + depth * 0.11) + swell * height * 0.022);
      }
      ink.lineTo(width, height);
      ink.fill();
    }
  };
  const drawAt = picture ? drawPicture : drawLandscape;
  const sound = new AudioContext();
  const hum = new OscillatorNode(sound, { frequency: tone });
  const speaker = sound.createMediaStreamDestination();
  hum.connect(new GainNode(sound, { gain: 0.03 })).connect(speaker);
  hum.start();
  drawAt(0);
  const stream = new MediaStream([...canvas.captureStream(15).getTracks(), ...speaker.stream.getTracks()]);
  const recorder = new MediaRecorder(stream, {
    mimeType: 'video/mp4;codecs=avc1.42E01E,opus',
    videoBitsPerSecond: 800_000,
    audioBitsPerSecond: 16_000,
  });
  const parts = [];
  recorder.ondataavailable = ({ data }) => parts.push(data);
  recorder.start();
  const start = performance.now();
  while (performance.now() - start < seconds * 1000) {
    drawAt((performance.now() - start) / 1000);
    await new Promise(requestAnimationFrame);
  }
  const stopped = new Promise((resolve) => (recorder.onstop = resolve));
  recorder.stop();
  await stopped;
  const bytes = new Uint8Array(await new Blob(parts).arrayBuffer());
  return Array.from(bytes, (byte) => String.fromCharCode(byte)).join('');
};

const browser = await launchChromium();
const page = await browser.newPage();
const [only] = process.argv.slice(2);
for (const [name, film] of Object.entries(films)) {
  if (only && name !== only) continue;
  // Browsers allow sound only after a press.
  await page.mouse.click(1, 1);
  writeFileSync(`service/pictures/films/${name}.mp4`, await page.evaluate(record, film), 'latin1');
}
await browser.close();
