/*
 * Renders short illustrated stories as complete HTML pages, one slide per address. `findStoryPage`
 * picks story and slide from the path, then fills one template with the story's colours, the
 * slide's text and link, a generated sound and a shared script. The stories are constants, but
 * their links are functions, called for each page.
 */
import { readSettings } from '../settings.config.ts';

interface Slide {
  title: string;
  text: string;
  link?: { label: string; href: (address: URL) => string };
}

/**
 * Returns a function, so the settings are read when a page is rendered and not while this module
 * loads.
 */
const inApp = (action: string) => () => `${readSettings().sites.main}/VELOR-NATIVE-UI-ACTION/${action}`;

/** The same site under another host name, which browsers treat as a foreign site. */
const elsewhere = ({ port, hostname }: URL) =>
  `http://${hostname === 'localhost' ? '127.0.0.1' : 'localhost'}:${port}/stories/elsewhere/1`;

const stories: Record<string, { colours: [sky: string, foot: string]; slides: Slide[] }> = {
  'how-a-trade-works': {
    colours: ['#8fa6ec', '#1d2c66'],
    slides: [
      {
        title: 'You press “Invest”.',
        text: 'What happens in the next few hours? Less than you fear, more than you see.',
      },
      {
        title: 'At the close, we buy.',
        text: 'All orders of a day are carried out together, at one price for everybody.',
        link: { label: 'See Corestone', href: inApp('NAVIGATE_TO_SCREEN/Strategy?strategyKey=corestone') },
      },
      {
        title: 'Then we hold.',
        text: 'The best trade is often the one that isn’t made.',
        link: { label: 'Who else writes about it', href: elsewhere },
      },
    ],
  },
  'a-day-at-the-harbour': {
    colours: ['#7cc3b6', '#0f3f48'],
    slides: [
      { title: 'Six in the morning.', text: 'Forty ships wait. What they carry tells us more than any forecast.' },
      { title: 'Noon.', text: 'We ask a crane driver what has changed. “Smaller boxes,” he says, “and more of them.”' },
      {
        title: 'Dusk.',
        text: 'Three companies are on our list now. We will call their customers first.',
        link: { label: 'See Uplands', href: inApp('NAVIGATE_TO_SCREEN/Strategy?strategyKey=uplands') },
      },
    ],
  },
  // A foreign page that tries to use the app's actions.
  elsewhere: {
    colours: ['#b9b9b9', '#3a3a3a'],
    slides: [
      {
        title: 'Another site',
        text: 'It belongs to somebody else.',
        link: { label: 'Open your accounts', href: inApp('NAVIGATE_TO_SCREEN/Banks') },
      },
    ],
  },
};

/** Two soft notes in a seamless loop. */
const tone = () => {
  const rate = 8000;
  const samples = Buffer.from(
    Array.from({ length: rate * 2 }, (_, place) => {
      // Two seconds hold 440 turns of the 220 Hz note and 660 of the 330 Hz note. Both end on a
      // whole turn, so the loop has no click.
      const turn = (2 * Math.PI * place) / rate;
      // Samples of 8 bits are unsigned and rest at 128. The two waves add up to at most 24, so
      // values stay between 104 and 152 and fit into a byte.
      return 128 + Math.round(14 * Math.sin(220 * turn) + 10 * Math.sin(330 * turn));
    }),
  );
  // Header of a WAV file: 44 bytes, with numbers in little-endian order. Its fields must agree
  // with the samples above.
  const head = Buffer.alloc(44);
  head.write('RIFF', 0);
  // Counts all bytes after this field: the other 36 of the header and 16000 samples, so 16036.
  head.writeUInt32LE(36 + samples.length, 4);
  head.write('WAVEfmt ', 8);
  // Length of the format fields that follow, up to the 'data' mark.
  head.writeUInt32LE(16, 16);
  // Format 1 is uncompressed PCM. The next line sets one channel.
  head.writeUInt16LE(1, 20);
  head.writeUInt16LE(1, 22);
  head.writeUInt32LE(rate, 24);
  // Bytes per second. This equals the sample rate only because a sample is one byte on one
  // channel; stereo or 16 bits would change this field and the next.
  head.writeUInt32LE(rate, 28);
  head.writeUInt16LE(1, 32);
  head.writeUInt16LE(8, 34);
  head.write('data', 36);
  head.writeUInt32LE(samples.length, 40);
  return `data:audio/wav;base64,${Buffer.concat([head, samples]).toString('base64')}`;
};

/**
 * Browsers may refuse sound before the first touch. `play` ignores the refusal, and each press
 * tries again.
 */
const script = `
  const sound = document.querySelector('audio');
  const play = () => sound.play().catch(() => {});
  play();
  addEventListener('pointerdown', play);
  addEventListener('message', ({ data }) => {
    if (data === 'mute') sound.muted = true;
    if (data === 'unmute') sound.muted = false;
  });
  // Phones intercept link presses. In a browser the page must report them.
  if (!window.ReactNativeWebView && window.parent !== window) {
    addEventListener('click', (event) => {
      const link = event.target.closest('a');
      if (!link) return;
      event.preventDefault();
      window.parent.postMessage(JSON.stringify({ type: 'open_link', url: link.href }), '*');
    });
  }`;

/** Story page with pictures, text and sound, such as "/stories/NAME/2". */
export const findStoryPage = (address: URL) => {
  const [, folder, name = '', number = '1'] = address.pathname.split('/');
  // `hasOwn` keeps inherited names such as "constructor" from passing as stories.
  const story = folder === 'stories' && Object.hasOwn(stories, name) ? stories[name]! : undefined;
  // Addresses count slides from 1, so "/stories/a-day-at-the-harbour/2" reads index 1. Without a
  // number, the first slide is shown. "0", "4" and "x" find no slide here, and the result is
  // undefined.
  const slide = story?.slides[Number(number) - 1];
  if (!story || !slide) return undefined;
  const [sky, foot] = story.colours;
  const isLast = Number(number) === story.slides.length;
  const { link } = slide;
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${slide.title}</title>
<link rel="stylesheet" href="/fonts/inter.css">
<style>
  html, body { height: 100%; margin: 0 }
  body { display: flex; flex-direction: column; justify-content: flex-end; box-sizing: border-box; padding: 28px 24px;
    color: white; font: 17px/1.45 Inter, system-ui, sans-serif;
    background: radial-gradient(circle at 72% 26%, #fff3d0 0 9%, transparent 9.4%), linear-gradient(${sky} 10%, ${foot} 72%) }
  h1 { font-size: 32px; line-height: 1.15; font-weight: 600; margin: 0 0 12px }
  p { margin: 0 0 24px; opacity: .9 }
  a { display: block; padding: 14px; border-radius: 24px; text-align: center; color: white; text-decoration: none;
    border: 1px solid rgb(255 255 255 / .5); margin-top: 12px }
  a.next { background: white; border-color: white; color: ${foot} }
</style>
<h1>${slide.title}</h1>
<p>${slide.text}</p>
${link ? `<a href="${link.href(address)}">${link.label}</a>` : ''}
${isLast ? '' : `<a class="next" href="/stories/${name}/${Number(number) + 1}">Next</a>`}
<audio loop src="${tone()}"></audio>
<script>${script}</script>
</html>`;
};
