import type { Params } from '../../../core/navigation/types';
import { lostAnswerText } from '../../../core/submission/lostAnswer';
import type { RetirementType } from '../../../graphql/generated/schema';
import { InnerBodySection } from '../sections/InnerBodySection';
import { AccountRolloverInvestmentIntentBanner, useIsIntentMissing } from './AccountRolloverInvestmentIntentBanner';
import { InputsProvider } from './inputs';
import { hasTimeline, isOver } from './page';
import { RolloverFooter } from './RolloverFooter';
import { RolloverFailed, RolloverLoading, RolloverShell } from './RolloverShell';
import { useRolloverStep } from './useRolloverStep';

type IRARolloverBaseProps = {
  retirementType?: RetirementType;
  /** Flow values. Only the service interprets them. */
  params?: Params;
  accountId?: string;
  /** True after a press on "Start Transfer". */
  startsTransfer?: boolean;
};

const MAY_HAVE_BEGUN = lostAnswerText('your transfer may have begun', 'Try again to see it: nothing is started twice.');

/** One step of a rollover. The service decides which one. */
export const IRARolloverBase = ({ retirementType, params, accountId = '', startsTransfer }: IRARolloverBaseProps) => {
  const { page, isLoading, isUnknown, ask } = useRolloverStep(
    { retirementType, input: params, accountId },
    startsTransfer,
  );
  const showsIntent = page ? hasTimeline(page) && !isOver(page) : false;
  const isIntentMissing = useIsIntentMissing(showsIntent ? accountId : '');
  if (!page || isIntentMissing) {
    return isLoading || isIntentMissing ? (
      <RolloverLoading name="Rollover Loading" />
    ) : (
      <RolloverFailed
        name="Rollover Error"
        retry={ask}
        subtitle={startsTransfer && isUnknown ? MAY_HAVE_BEGUN : undefined}
      />
    );
  }
  return (
    <InputsProvider params={params}>
      <RolloverShell name="Rollover Base" page={page} footer={<RolloverFooter page={page} />}>
        {showsIntent && <AccountRolloverInvestmentIntentBanner accountId={accountId} />}
        <InnerBodySection bodySection={page.bodySection} />
      </RolloverShell>
    </InputsProvider>
  );
};
