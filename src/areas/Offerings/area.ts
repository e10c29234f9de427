/*
 * Registers the area's signed-in pages and its drawers. Screen and drawer components are reached
 * through `later`, which goes through a dynamic import, so this module pulls in none of them
 * directly. The route parameters are declared here as well, next to the routes that take them.
 */
import type { NoParams } from '../../core/navigation/routes';
import type { Thunk } from '../../core/store/types';
import type { VelorMenuFundingFlow_QueryFragmentFragment } from '../../graphql/generated/typed/graphql';
import { lazyScreen, lazyScreens } from '../../navigation/lazyScreen';
import { lazyFrom } from '../../utils/lazyCode';
import type { Area } from '../area';

const later = lazyFrom(() => import('./later'));

/**
 * Declaration merging adds these routes to the shared `RouteParams`, which is what lets
 * `ScreenProps` and `getParam` check parameters by route name.
 */
declare module '../../core/navigation/routes' {
  interface RouteParams {
    /** Replaces the action of the page's own button. */
    AssetClass: { assetType?: string; actionOverride?: { label: string; action: Thunk } };
    /** Data that the previous page has loaded, shown at once. */
    VelorOfferingScreen: {
      velorOfferingKey: string;
      velorMenuFundingFlowData?: VelorMenuFundingFlow_QueryFragmentFragment | null;
      onSelect: () => void;
    };
    VelorMenuScreen: NoParams;
  }
}

/**
 * These two modules export several drawers each, so an entry awaits the module and picks its own.
 * Both export a `FAQDrawer`: 'asset-class/faq' takes the one from the answers,
 * 'portfolio-checkup/faq' the one from the checkup.
 */
const checkupDrawers = later('CheckupDrawers');
const answerDrawers = later('AnswerDrawer');

export const offerings: Area = {
  name: 'Offerings',
  routes: {
    signedIn: {
      AssetClass: lazyScreen(later('AssetClass'), 'AssetClass'),
      ...lazyScreens(later('menuPages'), ['VelorOfferingScreen', 'VelorMenuScreen']),
    },
  },
  drawers: {
    'strategy/tooltip': later('StrategyTooltipDrawer'),
    'strategy/recommendation-pie': later('StrategyRecommendationPieDrawer'),
    'strategy/asset-tooltip': later('AssetClassDrawer'),
    'asset-class/faq': async () => (await answerDrawers()).FAQDrawer,
    'onboarding/ark-not-eligible': async () => (await answerDrawers()).ArkNotSuitableDrawer,
    'portfolio-checkup/faq': async () => (await checkupDrawers()).FAQDrawer,
    'recommended-investment/suggestedAllocationInfo': async () =>
      (await checkupDrawers()).SuggestedAllocationInfoDrawer,
    'recommended-investment/faq': async () => (await checkupDrawers()).RecommendedDepositFAQDrawer,
    'portfolio-checkup/info': async () => (await checkupDrawers()).CTAInfoDrawer,
  },
};
