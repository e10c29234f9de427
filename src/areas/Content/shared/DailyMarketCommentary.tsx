import { lazyPart } from '../../../platform/lazyPart';

export const DailyMarketCommentary = lazyPart(
  () => import('../commentary/MarketCommentaryCard'),
  'MarketCommentaryCard',
);
