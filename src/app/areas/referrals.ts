import type { Feature } from '../../navigation/feature';
import { notBuiltPages, notBuiltSlice } from '../NotBuiltPage';

const referralScreens = [
  'ReferralCantClaim',
  'ReferralClaim',
  'ReferralClaimed',
  'ReferralDashboard',
  'ReferralEarnings',
  'ReferralMissingReferee',
  'ReferralSummary',
];
const giftScreens = ['Gifts/Dashboard', 'Gifts/Customize', 'Gifts/Send', 'Gifts/Details'];
const promoCodeScreens = ['PromoCodes/Validate'];

export const referrals: Feature = {
  slices: { referrals: notBuiltSlice(26), gifts: notBuiltSlice(34) },
  routes: {
    tabs: notBuiltPages(['Rewards']),
    account: notBuiltPages(promoCodeScreens),
    signedIn: {
      8: notBuiltPages(referralScreens),
      11: notBuiltPages(giftScreens),
      12: notBuiltPages(promoCodeScreens),
    },
  },
  routeNames: { signedIn: { 8: referralScreens, 9: promoCodeScreens, 14: giftScreens } },
  badges: { Rewards: ['new-rewards'] },
};
