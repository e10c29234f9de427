import type { Feature } from '../../navigation/feature';
import { notBuiltPages } from '../NotBuiltPage';

const rolloverScreens = ['IRARolloverNavigateToScreen', 'RetirementRolloverReceipt', 'RolloverAutoInvestReviewScreen'];

export const retirement: Feature = {
  routes: { signedIn: { 13: notBuiltPages(rolloverScreens) } },
  routeNames: { signedIn: { 16: rolloverScreens } },
};
