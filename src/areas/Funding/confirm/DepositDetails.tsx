import { StyleSheet } from 'react-native';

import { useTrackEvent } from '../../../core/analytics/facade';
import { useSelector } from '../../../core/store/hooks';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { useFundingConfirmQuery } from '../../../graphql/generated/operations';
import { FundingSourceType } from '../../../graphql/generated/schema';
import { showAlert } from '../../../platform/alert';
import { getIraAnswers } from '../engine/iraAnswers';
import { getPrettyFrequencyTextFromState, sanitizeDestinations } from '../engine/readState';
import { useFundingAccount } from '../shared/useFundingAccount';
import { useFundingFlowContext } from '../shared/useFundingFlowContext';

const useTiming = () => {
  const { amount = 0, destinations = [], sourceType, sourceId = '', recurring } = useFundingFlowContext().state;
  const { data, loading } = useFundingConfirmQuery({
    variables: {
      input: {
        amount,
        destinations: sanitizeDestinations(destinations).map(({ destination, amount: part }) => ({
          amount: part,
          strategyKey: destination,
        })),
        source: {
          sourceType: sourceType === 'cash' ? FundingSourceType.CASH : FundingSourceType.EXTERNAL,
          sourceId,
        },
        recurring: recurring && {
          style: recurring.style,
          intervalCount: recurring.intervalCount,
          dayOfWeek: recurring.dayOfWeek,
          days: recurring.days,
        },
      },
    },
    onError: () => showAlert('Couldn’t get fee information', 'Please try again'),
  });
  return loading ? 'Loading…' : data?.fundingConfirm?.timingCopyOverview;
};

type DepositDetailsProps = { promoCode: string | undefined; onFrequencyInfo: () => void; onPromoInfo: () => void };

/** From where, to where and when. */
export const DepositDetails = ({ promoCode, onFrequencyInfo, onPromoInfo }: DepositDetailsProps) => {
  const trackEvent = useTrackEvent();
  const { state } = useFundingFlowContext();
  const { account, sourceLabel } = useFundingAccount();
  const ira = useSelector((store) => getIraAnswers(state, store));
  const timing = useTiming();
  const contributionYear = account?.isIra && ira.fundingType === 'new' ? ira.contributionYear : undefined;
  const explainPromo = () => {
    void trackEvent('tapped-promos-tooltip', { Current_screen: 'fundingv3/Confirm' });
    onPromoInfo();
  };
  return (
    <BorderedBox style={styles.box}>
      <List useDivider={false}>
        <ListItem.Detail field="From" value={sourceLabel || 'No linked bank'} />
        <ListItem.Detail field="Into" value={account?.accountLabel ?? ''} />
        {contributionYear && <ListItem.Detail field="Contribution Year" value={String(contributionYear)} />}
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
