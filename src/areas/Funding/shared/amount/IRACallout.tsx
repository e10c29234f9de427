import { getThisYear } from '../../../../core/format/newYorkDay';
import { numberFormat } from '../../../../core/format/numberFormat';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VDLCallout, VDLCalloutContainer } from '../../../../design/widgets/feedback/VDLCallout';
import { isIraType } from '../../engine/iraAnswers';
import { useFundingFlowContext } from '../useFundingFlowContext';
import { useIraAnswers } from '../useIraAnswers';
import { useRemainingContributionBalance } from './useRemainingContributionBalance';

/** Fallback for accounts without a limit from the service. */
const USUAL_LIMIT = 6500;

export const IRACallout = () => {
  const { accountType } = useFundingFlowContext().state;
  const { fundingType } = useIraAnswers();
  const remaining = useRemainingContributionBalance();
  if (!isIraType(accountType) || fundingType !== 'new') return null;
  const year = remaining?.contributionYear ?? getThisYear();
  const limit = numberFormat.formatAsDollars(remaining?.maxContribution ?? USUAL_LIMIT, 0);
  return (
    <VDLCallout kind="info">
      <VDLCalloutContainer>
        <VelorText.Caption color="text.primary">{`The ${year} IRA contribution limit is ${limit}.`}</VelorText.Caption>
      </VDLCalloutContainer>
    </VDLCallout>
  );
};
