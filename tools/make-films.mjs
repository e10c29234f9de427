// Makes the films of the local service with Chromium's own recorder, in as much time as they last:
//   node tools/make-films.mjs [NAME]
// Each tells which it is and how far it has got, and hums, so that one sees and hears what plays.
import { writeFileSync } from 'node:fs';

import { launchChromium } from '../e2e/chromium.ts';

const films = {
  Welcome_Vertical: { title: 'Welcome', hue: 231 },
  TheTeam_Vertical: { title: 'Our Team', hue: 262 },
  PlatformPartnerships_Vertical: { title: 'Partnerships', hue: 205 },
  Personalization_Vertical: { title: 'Your Portfolio', hue: 158 },
  AssetClasses_Vertical: { title: 'Asset Classes', hue: 28 },
  Content_Vertical: { title: 'Deep Dive', hue: 340 },
  NextSteps_Vertical: { title: 'Next Steps', hue: 46 },
  other: { title: 'Velor', hue: 231, seconds: 30, size: [480, 480], tone: 220 },
};

/** Runs in the page. */
const record = async ({ title, hue, seconds = 3, size: [width, height] = [360, 640], tone = 150 + hue }) => {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const ink = canvas.getContext('2d');
  const drawAt = (time) => {
    const ground = ink.createLinearGradient(0, 0, 0, height);
    ground.addColorStop(0, `hsl(${hue} 42% 16%)`);
    ground.addColorStop(1, `hsl(${hue} 48% 42%)`);
    ink.fillStyle = ground;
    ink.fillRect(0, 0, width, height);
    for (const depth of [0, 1, 2]) {
      ink.fillStyle = `hsl(${hue} 45% ${30 - depth * 8}%)`;
      ink.beginPath();
      ink.moveTo(0, height);
      for (let x = 0; x <= width; x += 8) {
        const swell = Math.sin(x / (90 - depth * 18) + time * 0.5 + depth * 2);
        ink.lineTo(x, height * (0.62 + depth * 0.12) + swell * 18);
      }
      ink.lineTo(width, height);
      ink.fill();
    }
    ink.textAlign = 'center';
    ink.fillStyle = 'white';
    ink.font = '500 34px sans-serif';
    ink.fillText(title, width / 2, height * 0.4);
    ink.fillStyle = 'rgba(255, 255, 255, 0.7)';
    ink.font = '24px sans-serif';
    ink.fillText(`${time.toFixed(1)} s`, width / 2, height * 0.4 + 42);
  };
  const sound = new AudioContext();
  const hum = new OscillatorNode(sound, { frequency: tone });
  const speaker = sound.createMediaStreamDestination();
  hum.connect(new GainNode(sound, { gain: 0.03 })).connect(speaker);
  hum.start();
  drawAt(0);
  const stream = new MediaStream([...canvas.captureStream(15).getTracks(), ...speaker.stream.getTracks()]);
  const recorder = new MediaRecorder(stream, {
    mimeType: 'video/mp4;codecs=avc1.42E01E,opus',
    videoBitsPerSecond: 200_000,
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
  // Sound may start only after a press.
  await page.mouse.click(1, 1);
  writeFileSync(`service/pictures/films/${name}.mp4`, await page.evaluate(record, film), 'latin1');
}
await browser.close();
