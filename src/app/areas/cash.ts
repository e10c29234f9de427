import type { Feature } from '../../navigation/feature';
import { notBuiltPages } from '../NotBuiltPage';

const cashScreens = [
  'YieldboxPromo',
  'YieldboxPromo/OptInIntro',
  'YieldboxPromo/OptInForm',
  'YieldboxPromo/OptInReviewTerms',
  'YieldboxPromo/OptInConclusion',
  'YieldboxSettings',
];

export const cash: Feature = {
  routes: { signedIn: { 16: notBuiltPages(cashScreens) } },
  routeNames: { signedIn: { 16: cashScreens } },
};
