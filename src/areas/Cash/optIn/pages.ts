import { YieldboxOptInFlowConclusionScreen } from './YieldboxOptInFlowConclusionScreen';
import { YieldboxOptInFlowFormScreen } from './YieldboxOptInFlowFormScreen';
import { YieldboxOptInFlowIntroScreen } from './YieldboxOptInFlowIntroScreen';
import { YieldboxOptInFlowReviewTermsScreen } from './YieldboxOptInFlowReviewTermsScreen';

export const pages = {
  'YieldboxPromo/OptInIntro': YieldboxOptInFlowIntroScreen,
  'YieldboxPromo/OptInForm': YieldboxOptInFlowFormScreen,
  'YieldboxPromo/OptInReviewTerms': YieldboxOptInFlowReviewTermsScreen,
  'YieldboxPromo/OptInConclusion': YieldboxOptInFlowConclusionScreen,
};
