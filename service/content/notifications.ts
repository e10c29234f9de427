import { type Context, signedIn } from '../context.ts';
import { goTo, openModal, pictureOf } from '../ui.ts';
import { newYorkTime, dateOf, lastClosedDay } from '../world/calendar.ts';
import { iso } from '../world/records.ts';
import type { Investor, Moment, World } from '../world/types.ts';
import { ventureLaunch } from './announcements.ts';
import { articles, openArticle, strategyIdentifier, velor } from './articles.ts';
import { authorIdentifier } from './people.ts';
import { hasRecap, recapPreview } from './recap.ts';
import { answererOf, isAnswered } from './threads.ts';

const FILM = 'market-week-11';

type Article = ReturnType<typeof articles>[number];

const linkTo = ({ contentId, timestamps }: Pick<Article, 'contentId' | 'timestamps'>, picture: string) => ({
  notificationId: `card:${contentId}`,
  contentId,
  publishedAt: timestamps.publishedAt,
  cardBackgroundImage: picture,
  action: openArticle(contentId, 'content_on_home_v2'),
});

const articleCard = (article: Article) => {
  const { preview } = article.post;
  return {
    ...linkTo(article, preview.hero),
    payload: {
      __typename: 'ContentNotificationPayload' as const,
      notificationType: 'COMMENTARY',
      content: {
        title: preview.title,
        hasVideo: preview.hasVideo,
        authorIdentifier: article.authorIdentifier,
        strategyIdentifier: article.strategyIdentifier,
      },
    },
  };
};

const answeredCards = (world: World, { userId }: Investor) =>
  world.questions
    .filter((question) => question.userId === userId && isAnswered(world, question))
    .map((question) => ({
      notificationId: question.id,
      publishedAt: iso(question.answered),
      payload: {
        __typename: 'MivoAnsweredNotificationPayload' as const,
        notificationType: 'COMMENTARY',
        mivoAnswered: { question: question.text, authorIdentifier: authorIdentifier(answererOf(question)) },
      },
    }));

const recapCard = (context: Context) => {
  const recap = recapPreview(context);
  return {
    ...linkTo(recap, recap.preview.hero),
    payload: {
      __typename: 'PortfolioRecapNotificationPayload' as const,
      notificationType: 'COMMENTARY',
      recapCardData: { title: recap.preview.title, hasVideo: true },
    },
  };
};

const launchCards = (at: Moment) => [
  {
    notificationId: 'card:grovehouse',
    publishedAt: iso(at),
    cardBackgroundImage: pictureOf.photo('houses'),
    action: goTo('Strategy', { strategyKey: 'grovehouse' }, { promptSeenEvent: { promptId: 'card:grovehouse' } }),
    payload: {
      __typename: 'StrategyAnnouncementNotificationPayload' as const,
      notificationType: 'COMMENTARY',
      content: {
        title: 'Homes that pay you rent',
        subtitle: 'Private real estate, four times a year.',
        hasVideo: false,
        strategyIdentifier: strategyIdentifier('grovehouse'),
      },
    },
  },
  {
    notificationId: 'card:venture',
    publishedAt: iso(at),
    cardBackgroundImage: pictureOf.photo('ridge'),
    action: openModal('GTMAnnouncement'),
    payload: {
      __typename: 'SplashAnnouncementNotificationPayload' as const,
      notificationType: 'COMMENTARY',
      content: { announcementKey: 'venture', title: 'Private companies, from $500', screenData: ventureLaunch },
    },
  },
];

const terminal = (at: Moment) => ({
  notificationId: 'card:all-news',
  publishedAt: iso(at),
  action: goTo('Content/News', { entryPoint: 'content_on_home_v2' }),
  payload: {
    __typename: 'TerminalNotificationPayload' as const,
    notificationType: 'COMMENTARY',
    terminalCard: { message: 'All of the news' },
  },
});

/** Cards in the notification strip: latest answers and articles, then launches for investors who have invested. */
export const notificationsFor = (context: Context) => {
  const { world } = context;
  const investor = signedIn(context);
  const latest = articles(world, {});
  const newest = latest.find(({ contentId }) => contentId !== FILM);
  const film = latest.find(({ contentId }) => contentId === FILM);
  const lastMonday = newYorkTime(dateOf(lastClosedDay(world.begun) - 4), 9);
  const cards = [
    ...answeredCards(world, investor).slice(-1),
    ...[newest, film].flatMap((article) => (article ? [articleCard(article)] : [])),
    ...(hasRecap(context) ? [recapCard(context), ...launchCards(lastMonday)] : []),
    terminal(lastMonday),
  ];
  return cards.map(({ contentId, ...card }: (typeof cards)[number] & { contentId?: string }) => ({
    ...card,
    notificationType: 'COMMENTARY',
    organizationIdentifier: velor,
    seen: [card.notificationId, contentId].some((id) => id !== undefined && investor.seen.includes(id)),
  }));
};
