import { useRetirementRolloverReceiptQuery } from '../../../graphql/generated/operations';
import { ExitScreenType } from '../../../graphql/generated/schema';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import { InnerBodySection } from '../sections/InnerBodySection';
import { AccountRolloverInvestmentIntentBanner, useIsIntentMissing } from './AccountRolloverInvestmentIntentBanner';
import { isOver } from './page';
import { RolloverFooter } from './RolloverFooter';
import { RolloverFailed, RolloverLoading, RolloverShell } from './RolloverShell';

const NAME = 'Retirement Rollover Receipt';

/** Progress of one rollover. */
export const RetirementRolloverReceipt = ({ navigation }: ScreenProps<'RetirementRolloverReceipt'>) => {
  const { data, loading, refetch } = useRetirementRolloverReceiptQuery({
    variables: { input: { userRolloverId: navigation.getParam('userRolloverId') ?? '' } },
    fetchPolicy: 'cache-and-network',
  });
  useRefreshOnReturn(refetch);
  const accountId = navigation.getParam('accountId') ?? '';
  const isIntentMissing = useIsIntentMissing(accountId);
  const page = data?.retirementRolloverReceipt;
  if (!page || isIntentMissing) {
    return loading || isIntentMissing ? (
      <RolloverLoading name={`${NAME} Loading`} />
    ) : (
      <RolloverFailed name={`${NAME} Error`} retry={refetch} />
    );
  }
  return (
    <RolloverShell
      name={NAME}
      page={page}
      exitButtonInfo={{
        __typename: 'RolloverExitButtonInfo',
        analyticsEvent: null,
        ...page.exitButtonInfo,
        exitScreenType: ExitScreenType.GO_BACK,
      }}
      footer={<RolloverFooter page={page} />}
    >
      {!isOver(page) && <AccountRolloverInvestmentIntentBanner accountId={accountId} />}
      <InnerBodySection bodySection={page.bodySection} />
    </RolloverShell>
  );
};
