import { ENABLE_401K_ROLLOVER_CONCIERGE_FLOW } from '../../../core/flags/keys';
import { useFeatureFlag } from '../../../core/flags/reads';
import { RetirementType } from '../../../graphql/generated/schema';
import { useFundingFlowContext } from '../../Funding/shared/useFundingFlowContext';
import { IRARolloverBase } from '../pages/IRARolloverBase';
import { IntentPage } from './IntentPage';

const RolloverDirect401kLegacy = () => (
  <IntentPage
    title="Complete your direct rollover"
    paragraphs={[
      'The final step is to contact your 401(k)/403(b) provider and request the "Direct Rollover".',
      'Click "Continue" below and we will send the exact instructions to your email.',
    ]}
  />
);

export const RolloverDirect401k = () => {
  const { accountId = 'unknown accountId' } = useFundingFlowContext().state;
  return useFeatureFlag(ENABLE_401K_ROLLOVER_CONCIERGE_FLOW, false) ? (
    <IRARolloverBase retirementType={RetirementType.EMPLOYER_SPONSORED_401K} accountId={accountId} />
  ) : (
    <RolloverDirect401kLegacy />
  );
};
