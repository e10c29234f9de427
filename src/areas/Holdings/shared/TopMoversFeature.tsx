import { SectionPlaceholder } from '../../../design/widgets/loading/SectionPlaceholder';
import { laterFrom } from '../../../platform/laterCode';
import { lazyPart } from '../../../platform/lazyPart';

const later = laterFrom(() => import('../later'));

/** Holdings with the largest gains and losses in a day. */
export const TopMoversFeature = lazyPart(later('TopMovers'), 'TopMovers', ({ hasHoldings = true }) => (
  <SectionPlaceholder title="Your Holdings" height={hasHoldings ? 620 : 300} spaceBelow={81} />
));
