import type { Context } from '../context.ts';
import type { MotifName } from '../pictures/photo.ts';
import { goTo, pictureOf, richText } from '../ui.ts';
import { webPageOf } from '../webPage.ts';
import { closeTime, DAY, dateOf, dayAt, lastClosedDay, newYorkTime } from '../world/calendar.ts';
import { findStrategy } from '../world/catalogue.ts';
import { priceOf } from '../world/market.ts';
import { iso } from '../world/records.ts';
import type { Moment, World } from '../world/types.ts';
import { percent } from '../world/wording.ts';
import { everyKindOfText } from './everyKindOfText.ts';
import { franchises, notes } from './notes.ts';
import { authorIdentifier, people, peopleWithLongTexts } from './people.ts';

/** Article, film or story. */
interface Article {
  id: string;
  title: string;
  subtitle: string;
  picture: MotifName;
  strategy: string;
  published: Moment;
  author: (typeof people)[number];
  /** Index of its newsletter. */
  franchise?: number;
  isLesson?: boolean;
  body?: { json: object; links: { assets: object[] } };
  hasFilm?: boolean;
  /** Opens with the text over the film. */
  readsFirst?: boolean;
  /** Path of a web client page. */
  story?: string;
  button?: { label: string; action: ReturnType<typeof goTo> };
  invitesFriends?: boolean;
}

const calm = 'Nothing needs to be done. We watch every holding, and tell you when something changes.';

const plainBody = (subtitle: string) =>
  richText(
    subtitle,
    'Prices move every day; the companies behind them change much more slowly.',
    { heading: 'What it means for you' },
    calm,
  );

type Written = Omit<Article, 'published' | 'author'> & {
  /** Trading days between publication and the start of the world. */
  age: number;
  author?: Article['author'];
};

const written: Written[] = [
  {
    id: 'market-week-11',
    title: 'The week in the markets',
    subtitle: 'What moved prices, in two minutes.',
    picture: 'columns',
    strategy: 'corestone',
    age: 0,
    franchise: 0,
    hasFilm: true,
    body: richText(
      'What moved prices, in two minutes. Here is the same to read, with a little more room.',
      { heading: 'Monday and Tuesday' },
      'The week began quietly. Few companies had news, and prices followed the bonds: a little lower rates, a little higher shares.',
      { heading: 'Wednesday' },
      'The figures for inflation came in as expected. That is good news of the plainest kind, and markets took it as such.',
      'We used the calm day to add to two holdings that had fallen with their rivals, though their own orders had grown.',
      { heading: 'Thursday and Friday' },
      'A large retailer warned that people spend more carefully. Its shares fell, and took those of suppliers along for an afternoon.',
      'By Friday most of that was made good. What stays is the question behind it, and we have asked it to every company that we hold in that field.',
      { heading: 'What it means for you' },
      calm,
    ),
  },
  {
    id: 'how-a-trade-works',
    title: 'How a trade works',
    subtitle: 'Three pages, with sound.',
    picture: 'steps',
    strategy: 'corestone',
    age: 1,
    franchise: 1,
    story: 'how-a-trade-works',
  },
  {
    id: 'a-day-at-the-harbour',
    title: 'A day at the harbour',
    subtitle: 'Where goods tell the truth.',
    picture: 'harbour',
    strategy: 'uplands',
    age: 4,
    franchise: 2,
    story: 'a-day-at-the-harbour',
  },
  {
    id: 'why-fewer',
    title: 'Why we hold fewer companies',
    subtitle: 'Knowing them well is worth more than owning them all.',
    picture: 'peaks',
    strategy: 'corestone',
    age: 6,
    franchise: 0,
    invitesFriends: true,
  },
  {
    id: 'long-names',
    title: 'Internationalisation of mid-sized family',
    subtitle: 'Manufacturers, cooperatives and their grandchildren, in nineteen countries and three languages.',
    picture: 'ridge',
    strategy: 'ark-ventures',
    age: 7,
    franchise: 2,
    author: peopleWithLongTexts[0]!,
    body: everyKindOfText,
  },
  {
    id: 'small-starts',
    title: 'Small companies, long roads',
    subtitle: 'How we look for the next ones.',
    picture: 'sprouts',
    strategy: 'uplands',
    age: 9,
    franchise: 1,
    hasFilm: true,
    readsFirst: true,
  },
  {
    id: 'how-bonds-pay',
    title: 'How bonds pay you',
    subtitle: 'Interest, in plain words.',
    picture: 'waves',
    strategy: 'steadyline',
    age: 12,
  },
  {
    id: 'rent-every-quarter',
    title: 'Rent, every quarter',
    subtitle: 'What homes and warehouses earn.',
    picture: 'houses',
    strategy: 'grovehouse',
    age: 15,
  },
  {
    id: 'thesis-GRV',
    title: 'Why we own Grove Apartments',
    subtitle: 'People move less often than they think, and pay on time.',
    picture: 'houses',
    strategy: 'grovehouse',
    age: 17,
  },
  {
    id: 'thesis-HML',
    title: 'Why we own Homeland Storage',
    subtitle: '',
    picture: 'steps',
    strategy: 'grovehouse',
    age: 18,
  },
  {
    id: 'selling-late',
    title: 'The art of selling late',
    subtitle: 'What twenty years of notes tell.',
    picture: 'steps',
    strategy: 'corestone',
    age: 19,
    franchise: 0,
    button: { label: 'See what we hold', action: goTo('Strategy', { strategyKey: 'corestone' }) },
  },
  {
    id: 'first-dollar',
    title: 'What happens to your first dollar',
    subtitle: 'From your bank into a portfolio.',
    picture: 'coins',
    strategy: 'corestone',
    age: 60,
    isLesson: true,
  },
  {
    id: 'calm-in-falls',
    title: 'Staying calm when prices fall',
    subtitle: 'Why time is on your side.',
    picture: 'horizon',
    strategy: 'corestone',
    age: 80,
    isLesson: true,
  },
  {
    id: 'one-fund',
    title: 'The whole market in one fund',
    subtitle: 'What an index is.',
    picture: 'rings',
    strategy: 'velor-passive',
    age: 90,
    isLesson: true,
  },
];

const olderArticles = (world: World): Article[] =>
  written.map(({ age, ...article }, place) => ({
    author: people[place % people.length]!,
    ...article,
    published: closeTime(lastClosedDay(world.begun) - age),
  }));

const publicationTime = (day: number) => newYorkTime(dateOf(day), 9);

/** Article about the latest close, published at nine on each trading day. */
const morningNote = (day: number): Article => {
  const { title, subtitle, lesson, strategy, picture, franchise } = notes[day % notes.length]!;
  const change = priceOf(strategy, day - 1) / priceOf(strategy, day - 2) - 1;
  const name = findStrategy(strategy)!.name;
  return {
    id: `note-${new Date(dateOf(day)).toISOString().slice(0, 10)}`,
    title,
    subtitle,
    picture,
    strategy,
    franchise,
    published: publicationTime(day),
    author: people[day % people.length]!,
    body: richText(
      subtitle,
      `At the last close ${name} stood ${percent(Math.abs(change))} ${change < 0 ? 'lower' : 'higher'} than the day before. One day says little. What lies behind it says more, and that is what this note is about.`,
      { heading: 'What we take from it' },
      lesson,
      calm,
    ),
  };
};

const OLDEST_NOTE = 45 * DAY;

const morningNotes = ({ now, begun }: World) => {
  const latest = lastClosedDay(now) + 1;
  const days = Array.from({ length: latest - dayAt(begun - OLDEST_NOTE) + 1 }, (_, place) => latest - place);
  return days.filter((day) => publicationTime(day) <= now).map(morningNote);
};

export const all = (world: World) =>
  [...olderArticles(world), ...morningNotes(world)].sort((a, b) => b.published - a.published);

/** Logo for use on pictures. */
export const velor = { organizationId: 'velor', velorOrganization: 'Velor', logo: pictureOf.wordmark.dark };

export const strategyIdentifier = (strategyKey: string) => ({
  strategyKey,
  displayName: findStrategy(strategyKey)?.name,
});

export const openArticle = (universalContentId: string, entryPoint: string) =>
  goTo('Content/UniversalContent', { universalContentId, entryPoint });

/** Preview for cards and lists. */
const previewOf = (article: Article, entryPoint: string) => {
  const { id, title, subtitle, picture, strategy, published, author, franchise, hasFilm = false } = article;
  return {
    __typename: 'Article' as const,
    contentId: id,
    strategyIdentifier: strategyIdentifier(strategy),
    organizationIdentifier: velor,
    timestamps: { publishedAt: iso(published) },
    shareData: { permalink: `https://velor.example/stories/${id}?from=app` },
    authorIdentifier: authorIdentifier(author),
    franchiseIdentifier: franchise === undefined ? null : franchises[franchise]!,
    post: {
      preview: {
        title,
        subtitle,
        category: 'Commentary',
        hero: pictureOf.photo(picture),
        hasVideo: hasFilm,
        action: openArticle(id, entryPoint),
      },
    },
  };
};

interface Wanted {
  strategyKey?: string | null;
  franchiseId?: string | null;
  limit?: number | null;
  /** Earliest publication date. */
  since?: Moment;
  lessons?: boolean;
  entryPoint?: string;
}

/** Commentary or lessons, newest first. */
export const articles = (
  world: World,
  { strategyKey, franchiseId, limit, since = 0, lessons = false, entryPoint = 'strategy' }: Wanted,
) =>
  all(world)
    .filter(
      ({ strategy, franchise, published, isLesson = false }) =>
        isLesson === lessons &&
        published >= since &&
        (lessons || !strategyKey || strategy === strategyKey) &&
        (!franchiseId || (franchise !== undefined && franchises[franchise]!.franchiseId === franchiseId)),
    )
    .slice(0, limit ?? undefined)
    .map((article) => previewOf(article, entryPoint));

export const articlePreview = (world: World, contentId: string, entryPoint: string) => {
  const article = all(world).find(({ id }) => id === contentId);
  return article && previewOf(article, entryPoint);
};

/** Complete article. */
export const findArticle = (context: Context, contentId: string) => {
  const article = all(context.world).find(({ id }) => id === contentId);
  if (!article) return undefined;
  const { title, subtitle, picture, body, hasFilm, story, button, invitesFriends, readsFirst } = article;
  return {
    ...previewOf(article, 'strategy'),
    meta: {
      native: {
        cta: button && { info: button },
        display: {
          showPublishedAt: true,
          showReferralsSection: invitesFriends ?? false,
          showArticleViewFirst: readsFirst ?? false,
        },
      },
    },
    post: {
      full: {
        title,
        subtitle,
        category: 'Commentary',
        hero: pictureOf.photo(picture),
        body: { richText: body ?? plainBody(subtitle) },
        videoUrl: hasFilm ? `/pictures/films/${contentId}.m3u8` : null,
        storyUrl: story ? webPageOf(context, `/stories/${story}`) : null,
      },
    },
  };
};
