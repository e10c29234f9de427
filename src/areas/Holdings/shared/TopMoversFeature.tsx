import { SectionPlaceholder } from '../../../design/widgets/loading/SectionPlaceholder';
import { lazyFrom } from '../../../utils/lazyCode';
import { lazyComponent } from '../../../utils/lazyComponent';

const later = lazyFrom(() => import('../later'));

/** Holdings with the largest gains and losses in a day. */
export const TopMoversFeature = lazyComponent(later('TopMovers'), 'TopMovers', ({ hasHoldings = true }) => (
  <SectionPlaceholder title="Your Holdings" height={hasHoldings ? 620 : 300} spaceBelow={81} />
));
