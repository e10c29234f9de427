import type { Feature } from '../../navigation/feature';
import { notBuiltPages } from './standIns';

export const fees: Feature = {
  routes: { signedIn: { 16: notBuiltPages(['Fees']) } },
  routeNames: { signedIn: { 16: ['Fees'] } },
};
