import type { Feature } from '../../navigation/feature';
import { notBuiltPages } from '../NotBuiltPage';

const receiptScreens = ['Transaction/DetailV2'];
const reweightScreens = ['ReweightReceipt'];
const activityScreens = [
  'ActivityCenter',
  'ActivityCenter/AccountActionDetail',
  'ActivityCenter/ScheduledActivities',
  'ActivityCenter/InterestPaymentDetail',
  'ActivityCenter/DistributionPaymentDetail',
];

export const activity: Feature = {
  routes: {
    signedIn: { 13: notBuiltPages([...receiptScreens, ...reweightScreens]), 16: notBuiltPages(activityScreens) },
  },
  routeNames: { signedIn: { 9: receiptScreens, 16: [...reweightScreens, ...activityScreens] } },
};
