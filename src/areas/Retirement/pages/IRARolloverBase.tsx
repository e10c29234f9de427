import type { Params } from '../../../core/navigation/types';
import { useRetirementRolloverQuery } from '../../../graphql/generated/operations';
import type { RetirementType } from '../../../graphql/generated/schema';
import { InnerBodySection } from '../sections/InnerBodySection';
import { AccountRolloverInvestmentIntentBanner } from './AccountRolloverInvestmentIntentBanner';
import { InputsOf } from './inputs';
import { hasTimeline, isOver } from './page';
import { RolloverFooter } from './RolloverFooter';
import { RolloverFailed, RolloverLoading, RolloverShell } from './RolloverShell';

type IRARolloverBaseProps = {
  retirementType?: RetirementType;
  /** The flow values. The service alone knows what they mean. */
  params?: Params;
  accountId?: string;
};

/** One step of a rollover. Which one that is, the service decides. */
export const IRARolloverBase = ({ retirementType, params, accountId = '' }: IRARolloverBaseProps) => {
  const { data, loading } = useRetirementRolloverQuery({
    variables: { retirementType, input: params, accountId },
    fetchPolicy: 'network-only',
  });
  const page = data?.retirementRollover;
  if (!page) return loading ? <RolloverLoading name="Rollover Loading" /> : <RolloverFailed name="Rollover Error" />;
  return (
    <InputsOf params={params}>
      <RolloverShell name="Rollover Base" page={page} footer={<RolloverFooter page={page} />}>
        {hasTimeline(page) && !isOver(page) && <AccountRolloverInvestmentIntentBanner accountId={accountId} />}
        <InnerBodySection bodySection={page.bodySection} />
      </RolloverShell>
    </InputsOf>
  );
};
