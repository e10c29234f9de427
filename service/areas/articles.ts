import { area } from '../area.ts';
import { asText } from '../body.ts';
import { articles as listed, findArticle } from '../content/articles.ts';
import { marketCommentaryAt } from '../content/marketCommentary.ts';
import { franchises } from '../content/notes.ts';
import { hasRecap, recapFor, recapPreview } from '../content/recap.ts';
import { findThread, ownThreads, publicThreads, submitQuestion, threadsAbout } from '../content/threads.ts';
import { openAccountsOf, type Context, signedIn } from '../context.ts';
import { richText } from '../ui.ts';
import { DAY } from '../world/calendar.ts';
import { strategies } from '../world/catalogue.ts';
import { isInvestedIn } from '../world/portfolio.ts';
import { toggleOf } from './settings.ts';

const sinceOf = ({ now }: Context['world'], period?: string | null) => (period === 'THIRTY_DAYS' ? now - 30 * DAY : 0);

const heldBy = (context: Context) =>
  strategies.filter(({ key }) => isInvestedIn(context.world, openAccountsOf(context), key));

const portfolioUpdates = (context: Context, strategyKey: string, since: number) => {
  const held = new Set<string>(heldBy(context).map(({ key }) => key));
  const isOwn = strategyKey === 'portfolio';
  const wanted = { since, entryPoint: 'portfolio_updates_screen', strategyKey: isOwn ? undefined : strategyKey };
  const found = listed(context.world, wanted).filter(
    ({ strategyIdentifier }) => !isOwn || held.has(strategyIdentifier.strategyKey),
  );
  const recap = (isOwn || !strategyKey) && hasRecap(context) ? [recapPreview(context)] : [];
  return [...found.slice(0, 1), ...recap, ...found.slice(1)];
};

export const articles = area({
  resolvers: {
    Query: {
      content: (_, { contentId }, context) => {
        if (context.investor && hasRecap(context) && recapPreview(context).contentId === contentId)
          return recapFor(context);
        return findArticle(context, contentId);
      },
      feed: (_, { strategyKey, holdingInfoId, limit }, { world }) => ({
        // Pages of a holding show the articles about its strategy.
        content: listed(world, { strategyKey: strategyKey ?? holdingInfoId?.split(':')[0], limit }),
      }),
      news: (_, { lookBackPeriod, franchiseId, limit }, { world }) => ({
        franchises,
        content: listed(world, {
          franchiseId,
          limit,
          since: sinceOf(world, lookBackPeriod),
          entryPoint: 'news_screen',
        }),
      }),
      portfolioUpdates: (_, { lookBackPeriod, strategyKey, limit }, context) => ({
        strategyIdentifiers: strategies.map(({ key, name }) => ({ strategyKey: key, displayName: name })),
        content: portfolioUpdates(context, strategyKey ?? '', sinceOf(context.world, lookBackPeriod)).slice(
          0,
          limit ?? undefined,
        ),
      }),
      educationCollection: (_, { strategyKey }, { world }) => ({
        content: listed(world, { strategyKey, lessons: true }),
        meta: { showViewAll: true, viewAllText: 'View all' },
      }),
      AskVelorAnything: () => ({}),
      dailyMarketSummary: (_, __, context) => ({
        ...marketCommentaryAt(context.world.now),
        disclosures: {
          _CACHE_ID: 'market-commentary:disclosures',
          richText: richText(
            { heading: 'About this commentary' },
            'It is written after each trading day by the people who manage your strategies.',
            'It tells what happened, not what will happen. It is not advice to buy or sell anything.',
          ),
        },
        dailyPushNotificationToggle: toggleOf(signedIn(context), 'DAILY_SUMMARY'),
      }),
    },
    AskVelorAnything: {
      inbox: (_, { limit }, { world }) => publicThreads(world).slice(0, limit ?? undefined),
      myQuestions: (_, __, context) => ownThreads(context.world, signedIn(context)),
      byId: (_, { questionId }, context) => findThread(context, questionId ?? ''),
      strategyFAQs: (_, { strategyKey }, { world }) => threadsAbout(world, strategyKey),
    },
  },
  routes: {
    'POST /ask-velor/:questionId/seen': () => ({ success: true }),
    'POST /feedback/ask-velor-anything-question': ({ body }, context) => {
      submitQuestion(context.world, signedIn(context), asText(body.feedback));
      return {};
    },
  },
});
