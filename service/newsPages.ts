/*
 * Provides made-up press articles about securities, as a list and as full HTML pages. newsAbout
 * gives shares, with one exception, the same four stories, each with a path; findNewsPage takes
 * such a path apart and renders the story it points to. Both read the same array, whose order
 * decides the number in the path, so reordering it changes what an existing path shows.
 */
import { findPicture } from './pictures/draw.ts';
import type { MotifName } from './pictures/photo.ts';
import { findSecurity } from './world/holdings.ts';
import type { Security } from './world/types.ts';

interface Story {
  /**
   * A function, so that a headline can contain the company's name; some stories ignore it.
   */
  headline: (name: string) => string;
  picture: MotifName;
  text: string;
}

/** Made-up press articles about listed companies. */
const stories: Story[] = [
  {
    headline: (name) => `${name} wins its largest order yet`,
    picture: 'harbour',
    text: 'Deliveries begin in the autumn and run for three years. The company will hire for it, and expects to earn as much on it as on its other work.',
  },
  {
    headline: () => 'A new chief from within the company',
    picture: 'columns',
    text: 'She joined twenty years ago and has led its largest business since. Those who know her expect few changes, made slowly.',
  },
  {
    headline: (name) => `Why customers stay with ${name} though rivals have become cheaper`,
    picture: 'rings',
    text: 'Nine of ten would buy again. Asked for the reason, most of them name the people who answer when something breaks.',
  },
  {
    headline: () => 'The quarter in five figures',
    picture: 'steps',
    text: 'Sales grew, debts fell, and the dividend stays where it was. The outlook for the year has not changed.',
  },
];

/** Security without any news. */
const UNNOTICED = 'F100';

/**
 * Numbers in paths start at 1, so the first story is at /news/NWL/1. Anything but a share gets an
 * empty list.
 */
export const newsAbout = ({ symbol, name, kind }: Security) =>
  kind === 'share' && symbol !== UNNOTICED
    ? stories.map(({ headline, picture }, place) => ({
        path: `/news/${symbol}/${place + 1}`,
        title: headline(name),
        picture,
      }))
    : [];

const drawn = (picture: MotifName) => {
  const { type, body } = findPicture(`/pictures/photo/${picture}.png`)!;
  // Embedded as a data URL, the picture needs no request of its own.
  return `data:${type};base64,${body.toString('base64')}`;
};

const page = (name: string, { headline, picture, text }: Story) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${headline(name)}</title>
<link rel="stylesheet" href="/fonts/inter.css">
<style>
  :root { color-scheme: light dark }
  body { font: 17px/1.55 Inter, system-ui, sans-serif; margin: 0 auto; max-width: 34em }
  img { display: block; width: 100%; aspect-ratio: 16 / 10; object-fit: cover }
  main { padding: 8px 20px 40px }
  h1 { font-size: 26px; line-height: 1.25 }
  small { opacity: .7 }
</style>
<img alt="" src="${drawn(picture)}">
<main><small>The Morning Ledger</small><h1>${headline(name)}</h1><p>${text}</p></main>
</html>`;

/** Page at a path such as "/news/NWL/1". */
export const findNewsPage = ({ pathname }: URL) => {
  // Just one digit is matched, so a tenth story could not be reached.
  const [, symbol = '', place = ''] = /^\/news\/(\w+)\/(\d)$/.exec(pathname) ?? [];
  const security = findSecurity(symbol);
  // Undoes the + 1 of newsAbout: place 1 reads index 0, while places 0 and 5 read -1 and 4 and
  // find nothing.
  const story = stories[Number(place) - 1];
  return security && story && page(security.name, story);
};
