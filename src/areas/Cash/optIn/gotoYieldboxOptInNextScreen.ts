import { goto } from '../../../core/navigation/commands';
import type { StoreAction } from '../../../core/store/types';

const next = {
  IntroScreen: 'YieldboxPromo/OptInForm',
  FormScreen: 'YieldboxPromo/OptInReviewTerms',
  ReviewTermsScreen: 'YieldboxPromo/OptInConclusion',
} as const;

type Step = { currentScreen: keyof typeof next; accountId?: string };

/** Opens the next step of the opt-in. The order of the steps is defined only here. */
export const gotoYieldboxOptInNextScreen = ({ currentScreen, accountId }: Step): StoreAction =>
  goto(next[currentScreen], { accountId });
