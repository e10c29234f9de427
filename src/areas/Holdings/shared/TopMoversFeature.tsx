import { laterFrom } from '../../../platform/laterCode';
import { lazyPart } from '../../../platform/lazyPart';

const later = laterFrom(() => import('../later'));

/** The holdings that gained and lost most in a day. */
export const TopMoversFeature = lazyPart(later('TopMovers'), 'TopMovers');
