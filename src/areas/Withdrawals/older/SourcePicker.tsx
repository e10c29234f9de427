import { useTrackEvent } from '../../../core/analytics/facade';
import { useDispatch } from '../../../core/store/hooks';
import { VelorText } from '../../../design/foundations/text/Text';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { AlertCallout } from '../../../design/widgets/feedback/AlertCallout';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { type AccountQuery, useWithdrawalFlowQuery } from '../../../graphql/generated/operations';
import { useGlobalDrawer } from '../../../sdui/globalDrawer/useGlobalDrawer';
import { getWithdrawable } from '../../Funding/shared/amount/withdrawable';
import { getCashNameFromAccount, useCashStrategyName } from '../../Strategy/shared/cashName';
import { pendingText } from '../shared/pendingText';
import { useQueriedAccount } from './useQueriedAccount';
import { type SourceOption, withdrawal } from './withdrawal';

/** Sources of a withdrawal: the strategies, then the cash. */
export const useGetOptions = (account?: AccountQuery['account']): SourceOption[] => {
  const cashName = useCashStrategyName({});
  if (!account) return [];
  const strategies = (account.strategies ?? []).map(({ name, value, strategyKey, pendingWithdrawals }) => ({
    label: name ?? '',
    value: value ?? 0,
    key: strategyKey,
    errorMsg: pendingWithdrawals ? pendingText(name ?? '', pendingWithdrawals) : '',
  }));
  const label = getCashNameFromAccount(account) ?? cashName;
  const { withdrawable, pending } = getWithdrawable(account, 'cash');
  const isOnItsWay = pending > 0 && !withdrawable;
  const cash = {
    label,
    value: withdrawable || pending,
    key: 'cash',
    errorMsg: isOnItsWay ? pendingText(label, pending) : '',
  };
  return [...strategies, cash];
};

/** Selects a source. Some strategies show a tutorial first. */
const useChoose = () => {
  const dispatch = useDispatch();
  const trackEvent = useTrackEvent();
  const { openDrawer } = useGlobalDrawer();
  const tutorials = useWithdrawalFlowQuery().data?.withdrawalFlow?.withdrawalTutorials;
  return (option: SourceOption) => {
    const shared = { current_screen: 'withdrawal/source', source: option.label };
    void trackEvent('tapped-withdraw-from-source', shared);
    const choose = () => dispatch(withdrawal.setSource(option));
    if (!tutorials?.some(({ strategyKey }) => strategyKey === option.key)) {
      choose();
      return;
    }
    void trackEvent('viewed-withdrawal-tutorial', { ...shared, tutorial_screen: 1 });
    openDrawer('withdrawalTutorial', { strategyKey: option.key, onCompleteTutorial: choose });
  };
};

const TITLE = 'Select a strategy to withdraw from.';

export const SourcePicker = () => {
  const { account, error, isLoading } = useQueriedAccount();
  const options = useGetOptions(account).filter(({ value }) => value !== 0);
  const choose = useChoose();
  if (isLoading) return <SimplePage title={TITLE} Body={<Spinner height={200} />} />;
  if (error) return <SimplePage title={TITLE} Body={<AlertCallout variant="ERROR" message={error} />} />;
  if (!options.length) {
    return (
      <SimplePage
        title="You currently have no investments in this account"
        Body={
          <VelorText.BodyOne color="text.secondary">
            Once you invest your money, you will be able to withdraw it from here.
          </VelorText.BodyOne>
        }
      />
    );
  }
  return (
    <SimplePage
      title={TITLE}
      Body={
        <List>
          {options.map((option) => (
            <ListItem.Money
              key={option.key}
              title={option.label}
              amount={option.value}
              onPress={() => choose(option)}
            />
          ))}
        </List>
      }
    />
  );
};
