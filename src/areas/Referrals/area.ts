import { closePreviousFlow } from '../../core/navigation/closePreviousFlow';
import { goto } from '../../core/navigation/commands';
import { gotoReferrals } from '../../core/navigation/places';
import { lazyActions } from '../../core/store/lazyActions';
import type { Thunk } from '../../core/store/types';
import { lazyScreen, lazyScreens } from '../../navigation/lazyScreen';
import { type LinkMatcher, segments } from '../../navigation/links/matcher';
import { lazyFrom } from '../../utils/lazyCode';
import type { Area } from '../area';
import { type GiftSendRequest, reducer as giftsReducer } from './shared/giftsState';
import { reducer as referralsReducer } from './shared/referralsState';

const later = lazyFrom(() => import('./later'));

const rewardScreens = [
  'ReferralCantClaim',
  'ReferralClaimed',
  'ReferralEarnings',
  'ReferralMissingReferee',
  'ReferralSummary',
] as const;
const giftScreens = ['Gifts/Dashboard', 'Gifts/Customize', 'Gifts/Send', 'Gifts/Details'] as const;

const withRewardLinks = lazyActions(later('rewardLinks'));

export const tryReferrals: LinkMatcher = ({ route: { path } }) =>
  path === '/referrals' || path === '/rewards' ? gotoReferrals() : null;

const tryReferralReward: LinkMatcher = ({ route }) => {
  const [area, page, rewardId] = segments(route);
  if (area !== 'referrals' || page !== 'rewards') return null;
  return withRewardLinks(({ handleDeepLinkToReward }) => handleDeepLinkToReward(rewardId));
};

/** Opens a new page, because an open one would keep the code that was typed there. */
const gotoGivenCode =
  (promoCode?: string): Thunk =>
  (dispatch) => {
    dispatch(closePreviousFlow((name) => name === 'PromoCodes/Validate'));
    dispatch(goto('PromoCodes/Validate', { promoCode }));
  };

const tryPromoCode: LinkMatcher = ({ route }) => {
  const [area, promoCode] = segments(route);
  return area === 'promocode' ? gotoGivenCode(promoCode) : null;
};

declare module '../../core/navigation/routes' {
  interface RouteParams extends WithoutParams<typeof rewardScreens> {
    ReferralDashboard: NoParams;
    /** Optional: without an id, the page claims all rewards. */
    ReferralClaim: { rewardId?: string };
    'Gifts/Dashboard': NoParams;
    'Gifts/Customize': { giftId: string };
    'Gifts/Send': { request: GiftSendRequest };
    'Gifts/Details': { giftId: string };
    'PromoCodes/Validate': { promoCode: string | undefined };
  }
}

const promoCodePages = {
  'PromoCodes/Validate': lazyScreen(later('PromoCodesValidate'), 'PromoCodesValidate'),
};

const Referrals = lazyScreen(later('Referrals'), 'Referrals');

export const referrals: Area = {
  name: 'Referrals',
  slices: { referrals: referralsReducer, gifts: giftsReducer },
  routes: {
    tabs: { Rewards: Referrals },
    account: promoCodePages,
    signedIn: {
      ReferralDashboard: Referrals,
      ...lazyScreens(later('rewardsPages'), ['ReferralClaim', ...rewardScreens]),
      ...lazyScreens(later('giftsPages'), giftScreens),
      ...promoCodePages,
    },
  },
  drawers: {
    cash_reward_likelihoods: later('CashPromoLikelihood'),
    cash_reward_promo_explanation: later('CashPromoExplanation'),
    fee_break_promo_explanation: later('FeeBreakPromoExplanation'),
    fee_break_which_fees: later('FeeBreakWhichFees'),
  },
  modals: {
    PromoNudge: later('PromoNudgeDrawer'),
    PromoFundingCongrats: later('PromoFundingCongratsDrawer'),
  },
  badges: { Rewards: ['new-rewards'] },
  links: { 9: tryReferrals, 10: tryReferralReward, 29: tryPromoCode },
};
