import { laterActions } from '../../core/store/laterActions';
import type { StoreAction } from '../../core/store/types';
import { lazyScreens } from '../../navigation/lazyScreen';
import { type LinkMatcher, segments } from '../../navigation/links/matcher';
import { laterFrom } from '../../platform/laterCode';
import type { Area } from '../area';

const later = laterFrom(() => import('./later'));

const optInScreens = [
  'YieldboxPromo/OptInIntro',
  'YieldboxPromo/OptInForm',
  'YieldboxPromo/OptInReviewTerms',
  'YieldboxPromo/OptInConclusion',
] as const;

const withLinks = laterActions(later('links'));

const tryYieldboxPromo: LinkMatcher = ({ route }) =>
  segments(route)[0] === 'yieldboxPromo' ? withLinks(({ openYieldbox }) => openYieldbox) : null;

type OfAccount = { accountId?: string };

declare module '../../core/navigation/routes' {
  interface RouteParams {
    'Strategy/CashV2': OfAccount & {
      /** What the back button does on the page of Yieldbox. */
      onBackPress?: () => void;
      /** The section that is to be seen. */
      sectionId?: string;
      /** What the button at the foot does instead. */
      ctaOverride?: { label?: string; action: StoreAction };
      /** Without that button, and without a choice of the account. */
      previewOnly?: boolean;
    };
    'Strategy/Cash': RouteParams['Strategy/CashV2'];
    YieldboxPromo: OfAccount;
    'YieldboxPromo/OptInIntro': OfAccount;
    'YieldboxPromo/OptInForm': OfAccount;
    'YieldboxPromo/OptInReviewTerms': OfAccount;
    'YieldboxPromo/OptInConclusion': OfAccount;
    YieldboxSettings: OfAccount;
  }
}

export const cash: Area = {
  name: 'Cash',
  routes: {
    signedIn: {
      ...lazyScreens(later('screenPages'), ['Strategy/CashV2', 'Strategy/Cash']),
      ...lazyScreens(later('promoPages'), ['YieldboxPromo']),
      ...lazyScreens(later('optInPages'), optInScreens),
      ...lazyScreens(later('settingsPages'), ['YieldboxSettings']),
    },
  },
  drawers: {
    'strategy/cash/balance-split': later('CashBalanceSplitDrawer'),
    cash_fdic_insured: later('FDICInfoDrawer'),
  },
  links: { 36: tryYieldboxPromo },
};
