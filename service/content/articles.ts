import type { MotifName } from '../pictures/photo.ts';
import { goTo, pictureOf, richText } from '../ui.ts';
import { closeTime } from '../world/calendar.ts';
import { findStrategy } from '../world/catalogue.ts';
import { today } from '../world/portfolio.ts';
import { iso } from '../world/records.ts';
import type { World } from '../world/types.ts';
import { authorIdentifier, people } from './people.ts';

interface Story {
  id: string;
  title: string;
  subtitle: string;
  picture: MotifName;
  strategy: string;
  /** Trading days since it appeared. */
  age: number;
  isLesson?: boolean;
  hasVideo?: boolean;
}

const stories: Story[] = [
  {
    id: 'market-week-11',
    title: 'The week in the markets',
    subtitle: 'What moved prices, in two minutes.',
    picture: 'columns',
    strategy: 'corestone',
    age: 0,
    hasVideo: true,
  },
  {
    id: 'why-fewer',
    title: 'Why we hold fewer companies',
    subtitle: 'Knowing them well is worth more than owning them all.',
    picture: 'peaks',
    strategy: 'corestone',
    age: 6,
  },
  {
    id: 'selling-late',
    title: 'The art of selling late',
    subtitle: 'What twenty years of notes tell.',
    picture: 'steps',
    strategy: 'corestone',
    age: 19,
  },
  {
    id: 'small-starts',
    title: 'Small companies, long roads',
    subtitle: 'How we look for the next ones.',
    picture: 'sprouts',
    strategy: 'uplands',
    age: 9,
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

const articleOf = (world: World, story: Story, place: number) => {
  const { id, title, subtitle, picture, strategy, age, hasVideo = false } = story;
  const hero = pictureOf.photo(picture);
  return {
    __typename: 'Article' as const,
    contentId: id,
    strategyIdentifier: { strategyKey: strategy, displayName: findStrategy(strategy)?.name },
    organizationIdentifier: { organizationId: 'velor', velorOrganization: 'Velor', logo: pictureOf.badge('velor') },
    timestamps: { publishedAt: iso(closeTime(today(world) - age)) },
    shareData: { permalink: `https://velor.example/stories/${id}` },
    authorIdentifier: authorIdentifier(people[place % people.length]!),
    post: {
      preview: {
        title,
        subtitle,
        category: 'Commentary',
        hero,
        hasVideo,
        action: goTo('Content/UniversalContent', { universalContentId: id, entryPoint: 'strategy' }),
      },
      full: {
        title,
        subtitle,
        category: 'Commentary',
        hero,
        body: {
          richText: richText(
            subtitle,
            'Prices move every day; the companies behind them change much more slowly.',
            {
              heading: 'What it means for you',
            },
            'Nothing needs to be done. We watch every holding, and tell you when something changes.',
          ),
        },
      },
    },
  };
};

interface Wanted {
  strategyKey?: string | null;
  limit?: number | null;
  lessons?: boolean;
}

/** Commentary, or lessons, the latest first. */
export const articles = (world: World, { strategyKey, limit, lessons = false }: Wanted) =>
  stories
    .map((story, place) => ({ story, article: articleOf(world, story, place) }))
    .filter(
      ({ story }) =>
        (story.isLesson ?? false) === lessons && (lessons || !strategyKey || story.strategy === strategyKey),
    )
    .slice(0, limit ?? undefined)
    .map(({ article }) => article);

export const findArticle = (world: World, contentId: string) =>
  [...articles(world, {}), ...articles(world, { lessons: true })].find((article) => article.contentId === contentId);

/** Questions of investors about a strategy, with the answers of those who manage it. */
export const threadsAbout = (world: World, strategyKey: string) => {
  const name = findStrategy(strategyKey)?.name ?? 'this strategy';
  const daysAgo = (days: number) => ({ publishedAt: iso(closeTime(today(world) - days)) });
  const asked = (question: string, submitter: string, age: number, ...answers: string[]) => ({
    questionId: `${strategyKey}:${age}`,
    question,
    submitter,
    timestamps: daysAgo(age),
    replies: answers.map((answer, place) => ({
      timestamps: daysAgo(age - 1 - place),
      author: { authorInfo: authorIdentifier(people[(age + place) % people.length]!) },
      plainText: answer,
      richText: richText(answer),
    })),
  });
  return [
    asked(
      `When do you sell a holding of ${name}?`,
      'Robin',
      8,
      'When the reasons for which we bought it no longer hold, not when its price has fallen.',
      'We also sell what has grown so large that the rest would no longer count.',
    ),
    asked(
      'How long should I stay invested?',
      'Sam',
      23,
      'At least five years. Over shorter times, swings can outweigh what is earned.',
    ),
    asked('Do you hold it yourselves?', 'Kim', 2),
  ];
};
