import { SectionPlaceholder } from '../../../design/widgets/loading/SectionPlaceholder';
import { lazyPart } from '../../../platform/lazyPart';
import { COMMENTARY_HEIGHT } from '../commentary/measures';

export const DailyMarketCommentary = lazyPart(
  () => import('../commentary/MarketCommentaryCard'),
  'MarketCommentaryCard',
  <SectionPlaceholder title="Today at Velor" height={COMMENTARY_HEIGHT + 70} spaceBelow={32} />,
);
