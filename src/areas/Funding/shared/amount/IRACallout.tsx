import { numberFormat } from '../../../../core/format/numberFormat';
import { VelorText } from '../../../../design/foundations/text/Text';
import { VDLCallout, VDLCalloutContainer } from '../../../../design/widgets/feedback/VDLCallout';
import { useRemainingContributionBalance } from './useRemainingContributionBalance';

/** Limit for new contributions to an IRA, once it is known. */
export const IRACallout = () => {
  const remaining = useRemainingContributionBalance();
  if (!remaining) return null;
  const { contributionYear, maxContribution } = remaining;
  const limit = numberFormat.formatAsDollars(maxContribution, 0);
  return (
    <VDLCallout kind="info">
      <VDLCalloutContainer>
        <VelorText.Caption color="text.primary">
          {`The ${contributionYear} IRA contribution limit is ${limit}.`}
        </VelorText.Caption>
      </VDLCalloutContainer>
    </VDLCallout>
  );
};
