import { lazyPart } from '../../../platform/lazyPart';

/** The holdings that gained and lost most in a day. */
export const TopMoversFeature = lazyPart(() => import('../movers/TopMovers'), 'TopMovers');
