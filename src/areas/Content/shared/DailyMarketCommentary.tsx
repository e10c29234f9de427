import { SectionPlaceholder } from '../../../design/widgets/loading/SectionPlaceholder';
import { lazyComponent } from '../../../utils/lazyComponent';
import { COMMENTARY_HEIGHT } from '../commentary/measures';

export const DailyMarketCommentary = lazyComponent(
  () => import('../commentary/MarketCommentaryCard'),
  'MarketCommentaryCard',
  <SectionPlaceholder title="Today at Velor" height={COMMENTARY_HEIGHT + 70} spaceBelow={32} />,
);
