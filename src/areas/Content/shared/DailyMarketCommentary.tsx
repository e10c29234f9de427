import { lazyPart } from '../../../platform/lazyPart';

/** What happened on the markets today. */
export const DailyMarketCommentary = lazyPart(
  () => import('../commentary/MarketCommentaryCard'),
  'MarketCommentaryCard',
);
