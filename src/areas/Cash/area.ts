import { lazyActions } from '../../core/store/lazyActions';
import type { StoreAction } from '../../core/store/types';
import { lazyScreens } from '../../navigation/lazyScreen';
import { type LinkMatcher, segments } from '../../navigation/links/matcher';
import { lazyFrom } from '../../utils/lazyCode';
import type { Area } from '../area';

const later = lazyFrom(() => import('./later'));

const optInScreens = [
  'YieldboxPromo/OptInIntro',
  'YieldboxPromo/OptInForm',
  'YieldboxPromo/OptInReviewTerms',
  'YieldboxPromo/OptInConclusion',
] as const;

const withLinks = lazyActions(later('links'));

const tryYieldboxPromo: LinkMatcher = ({ route }) =>
  segments(route)[0] === 'yieldboxPromo' ? withLinks(({ openYieldbox }) => openYieldbox) : null;

type AccountParams = { accountId?: string };

declare module '../../core/navigation/routes' {
  interface RouteParams {
    'Strategy/CashV2': AccountParams & {
      /** Replaces the back action of the Yieldbox page. */
      onBackPress?: () => void;
      /** Section to scroll to. */
      sectionId?: string;
      /** Replaces the label and action of the footer button. */
      ctaOverride?: { label?: string; action: StoreAction };
      /** Hides the footer button and the account selector. During a deposit also on pages opened from this one. */
      previewOnly?: boolean;
    };
    'Strategy/Cash': RouteParams['Strategy/CashV2'];
    YieldboxPromo: AccountParams;
    'YieldboxPromo/OptInIntro': AccountParams;
    'YieldboxPromo/OptInForm': AccountParams;
    'YieldboxPromo/OptInReviewTerms': AccountParams;
    'YieldboxPromo/OptInConclusion': AccountParams;
    YieldboxSettings: AccountParams;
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
