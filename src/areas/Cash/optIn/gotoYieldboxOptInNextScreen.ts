import { goto } from '../../../core/navigation/commands';
import type { StoreAction } from '../../../core/store/types';

const next = {
  IntroScreen: 'YieldboxPromo/OptInForm',
  FormScreen: 'YieldboxPromo/OptInReviewTerms',
  ReviewTermsScreen: 'YieldboxPromo/OptInConclusion',
} as const;

type Step = { currentScreen: keyof typeof next; accountId?: string };

/** The one place that knows the order of the steps. */
export const gotoYieldboxOptInNextScreen = ({ currentScreen, accountId }: Step): StoreAction =>
  goto(next[currentScreen], { accountId });
