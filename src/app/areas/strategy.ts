import type { Feature } from '../../navigation/feature';
import { notBuiltPages, notBuiltSlice } from '../NotBuiltPage';

const strategyScreens = ['Strategy/CashV2', 'Strategy/Cash', 'Strategy'];

export const strategy: Feature = {
  slices: { strategy: notBuiltSlice(33) },
  routes: { signedIn: { 10: notBuiltPages(strategyScreens), 13: notBuiltPages(['Uplands']) } },
  routeNames: { signedIn: { 9: ['Uplands'], 10: strategyScreens } },
};
