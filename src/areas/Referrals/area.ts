import { goto } from '../../core/navigation/commands';
import { gotoReferrals } from '../../core/navigation/places';
import { type LinkMatcher, segments } from '../../navigation/links/matcher';
import type { Area } from '../area';
import { notBuiltPages, notBuiltSlice } from '../notBuilt';
import { reducer as referralsReducer } from './shared/referralsState';

const referralScreens = [
  'ReferralCantClaim',
  'ReferralClaim',
  'ReferralClaimed',
  'ReferralDashboard',
  'ReferralEarnings',
  'ReferralMissingReferee',
  'ReferralSummary',
] as const;
const giftScreens = ['Gifts/Dashboard', 'Gifts/Customize', 'Gifts/Send', 'Gifts/Details'] as const;
const promoCodeScreens = ['PromoCodes/Validate'] as const;

export const tryReferrals: LinkMatcher = ({ route: { path } }) =>
  path === '/referrals' || path === '/rewards' ? gotoReferrals() : null;

const tryReferralReward: LinkMatcher = ({ route }) => {
  const [area, page] = segments(route);
  return area === 'referrals' && page === 'rewards' ? goto('ReferralDashboard') : null;
};

const tryPromoCode: LinkMatcher = ({ route }) => {
  const [area, promoCode] = segments(route);
  return area === 'promocode' ? goto('PromoCodes/Validate', { promoCode }) : null;
};

declare module '../../core/navigation/routes' {
  interface RouteParams extends WithoutParams<typeof referralScreens>, WithoutParams<typeof giftScreens> {
    'PromoCodes/Validate': { promoCode: string | undefined };
  }
}

export const referrals: Area = {
  name: 'Referrals',
  slices: { referrals: { at: 26, reducer: referralsReducer }, gifts: notBuiltSlice(34) },
  routes: {
    tabs: notBuiltPages(['Rewards']),
    account: notBuiltPages(promoCodeScreens),
    signedIn: {
      ...notBuiltPages(referralScreens),
      ...notBuiltPages(giftScreens),
      ...notBuiltPages(promoCodeScreens),
    },
  },
  modals: {
    PromoFundingCongrats: async () =>
      (await import('./promoCodes/PromoFundingCongratsDrawer')).PromoFundingCongratsDrawer,
  },
  badges: { Rewards: ['new-rewards'] },
  links: { 9: tryReferrals, 10: tryReferralReward, 29: tryPromoCode },
};
