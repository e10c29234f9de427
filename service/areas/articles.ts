import { area } from '../area.ts';
import { articles as listed, findArticle, threadsAbout } from '../content/articles.ts';

export const articles = area({
  resolvers: {
    Query: {
      content: (_, { contentId }, { world }) => findArticle(world, contentId),
      feed: (_, { strategyKey, limit }, { world }) => ({ content: listed(world, { strategyKey, limit }) }),
      educationCollection: (_, { strategyKey }, { world }) => ({
        content: listed(world, { strategyKey, lessons: true }),
        meta: { showViewAll: true, viewAllText: 'View all' },
      }),
      AskVelorAnything: () => ({}),
    },
    AskVelorAnything: {
      strategyFAQs: (_, { strategyKey }, { world }) => threadsAbout(world, strategyKey),
    },
  },
  routes: { 'POST /ask-velor/:questionId/seen': () => ({ success: true }) },
});
