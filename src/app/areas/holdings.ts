import type { Feature } from '../../navigation/feature';
import { notBuiltPages } from '../NotBuiltPage';

export const holdings: Feature = {
  routes: { signedIn: { 13: notBuiltPages(['Holding']), 19: notBuiltPages(['HoldingsHub']) } },
  routeNames: { signedIn: { 9: ['Holding'], 19: ['HoldingsHub'] } },
};
