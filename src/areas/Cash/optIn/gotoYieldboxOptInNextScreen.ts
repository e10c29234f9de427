import { closePreviousFlow } from '../../../core/navigation/closePreviousFlow';
import { goto } from '../../../core/navigation/commands';
import type { Thunk } from '../../../core/store/types';

const next = {
  IntroScreen: 'YieldboxPromo/OptInForm',
  FormScreen: 'YieldboxPromo/OptInReviewTerms',
  ReviewTermsScreen: 'YieldboxPromo/OptInConclusion',
} as const;

type Step = { currentScreen: keyof typeof next; accountId?: string };

const isBeforeConclusion = (name: string) => name.startsWith('YieldboxPromo') && name !== next.ReviewTermsScreen;

/** Opens the next step of the opt-in. The order of the steps is defined only here. */
export const gotoYieldboxOptInNextScreen =
  ({ currentScreen, accountId }: Step): Thunk =>
  (dispatch) => {
    dispatch(goto(next[currentScreen], { accountId }));
    // Back must not lead to terms that are already accepted.
    if (currentScreen === 'ReviewTermsScreen') dispatch(closePreviousFlow(isBeforeConclusion));
  };
