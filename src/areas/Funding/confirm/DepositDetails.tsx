import { format } from 'date-fns';
import { StyleSheet } from 'react-native';

import { admin } from '../../../core/accounts/admin';
import { useTrackEvent } from '../../../core/analytics/facade';
import { isAbove } from '../../../core/format/cents';
import { newYorkDay } from '../../../core/format/newYorkDay';
import { goto } from '../../../core/navigation/commands';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { useFundingConfirmQuery } from '../../../graphql/generated/operations';
import { FundingSourceType } from '../../../graphql/generated/schema';
import { useRefreshOnReturn, useRerenderOnReturn } from '../../../navigation/useRefreshOnReturn';
import { showAlert } from '../../../platform/alert';
import { getFirstPlannedDate } from '../../Banks/shared/schedule/weekdays';
import { useRetry } from '../../Settings/shared/useRetry';
import { useRemainingContributionBalance } from '../shared/amount/useRemainingContributionBalance';
import type { FundingRecurrence } from '../shared/fundingState';
import { getPrettyFrequencyTextFromState, toStrategyAmounts } from '../shared/readState';
import { useFundingAccount } from '../shared/useFundingAccount';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';
import { useContributionYear } from './useContribution';

type Contribution = ReturnType<typeof useRemainingContributionBalance>;

/** The app doesn't know the exchange's holidays, so it promises no day on which money moves. */
const getPlannedText = (recurring: FundingRecurrence, amount: number, contribution: Contribution) => {
  const date = getFirstPlannedDate(newYorkDay(new Date()), recurring);
  if (!date) return undefined;
  const year = date.getFullYear();
  // The service waits for the next year if this one's limit doesn't allow the amount.
  const isAboveLimit = contribution?.contributionYear === year && isAbove(amount, contribution.remainingBalance);
  return `Planned for ${isAboveLimit ? year + 1 : format(date, 'MMMM d')}`;
};

const useTiming = () => {
  const { amount = 0, destinations, sourceType, sourceId = '', recurring } = useFundingFlowContext().state;
  const { data, loading, refetch } = useFundingConfirmQuery({
    variables: {
      input: {
        amount,
        destinations: toStrategyAmounts(destinations),
        source: {
          sourceType: sourceType === 'cash' ? FundingSourceType.CASH : FundingSourceType.EXTERNAL,
          sourceId,
        },
      },
    },
    // The service answers for one-time deposits only.
    skip: Boolean(recurring),
    // The date of the investment changes from day to day.
    fetchPolicy: 'network-only',
    onError: () => showAlert('Couldn’t get fee information', 'Please try again'),
  });
  useRefreshOnReturn(() => !recurring && refetch());
  useRerenderOnReturn();
  const contribution = useRemainingContributionBalance();
  if (recurring) return getPlannedText(recurring, amount, contribution);
  return loading ? 'Loading…' : data?.fundingConfirm?.timingCopyOverview;
};

const ContributionYearRow = () => {
  const dispatch = useDispatch();
  const year = useContributionYear();
  if (!year) return null;
  const row = { field: 'Contribution Year', value: year.label };
  return year.canChoose ? (
    <ListItem.DetailWithInfo {...row} onPressInfo={() => dispatch(goto('FundingV3/IRA/ContributionYear'))} />
  ) : (
    <ListItem.Detail {...row} />
  );
};

/** Fetches the banks again if they failed to load. */
const useSourceText = () => {
  const { sourceId } = useFundingFlowContext().state;
  const { sourceLabel, isBankGone } = useFundingAccount();
  const request = useSelector((store) => admin.banksRequest(store));
  useRetry(request, () => admin.fetchBanks());
  if (sourceLabel) return sourceLabel;
  if (!sourceId) return 'No linked bank';
  return isBankGone ? 'No longer linked' : 'Linked bank';
};

type DepositDetailsProps = { promoCode: string | undefined; onFrequencyInfo: () => void; onPromoInfo: () => void };

/** Source, destination and date of a deposit. */
export const DepositDetails = ({ promoCode, onFrequencyInfo, onPromoInfo }: DepositDetailsProps) => {
  const trackEvent = useTrackEvent();
  const { state } = useFundingFlowContext();
  const { account } = useFundingAccount();
  const source = useSourceText();
  const timing = useTiming();
  const explainPromo = () => {
    void trackEvent('tapped-promos-tooltip', { Current_screen: 'fundingv3/Confirm' });
    onPromoInfo();
  };
  return (
    <BorderedBox style={styles.box}>
      <List useDivider={false}>
        <ListItem.Detail field="From" value={source} />
        <ListItem.Detail field="Into" value={account?.accountLabel ?? ''} />
        <ContributionYearRow />
        {state.recurring?.days?.length ? (
          <ListItem.DetailWithInfo field="Frequency" value="Custom" onPressInfo={onFrequencyInfo} />
        ) : (
          <ListItem.Detail field="Frequency" value={getPrettyFrequencyTextFromState(state)} />
        )}
        <ListItem.Detail field="Timing" value={timing} />
        {promoCode && <ListItem.DetailWithInfo field="Promo" value={promoCode} onPressInfo={explainPromo} />}
      </List>
    </BorderedBox>
  );
};

const styles = StyleSheet.create({ box: { paddingHorizontal: 16, paddingVertical: 4 } });
