import { ifStillOnPage } from '../../../core/navigation/ifStillOnPage';
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { Spinner } from '../../../design/widgets/basics/VelorSpinner';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { useBankLinking } from '../../Banks/shared/useBankLinking';
import { useCashStrategyName } from '../../Strategy/shared/cashName';
import { ChoicePage, findFailure } from './ChoicePage';
import type { WithdrawDestination } from './flowState';
import { useWithdrawalContext } from './WithdrawContextProvider';

const SIZE = { width: 24, height: 24 };

export const DestinationOptions = () => {
  const dispatch = useDispatch();
  const { payload, banksInfo, updatePayload, next, navigateToNextScreen } = useWithdrawalContext();
  const { accountId = '', strategyKey } = payload;
  const cashName = useCashStrategyName({ accountId });
  const { initiate, isLoading: isLinking } = useBankLinking({
    accountId,
    alertOnError: true,
    onSuccess: async ({ sourceId }) => {
      const moveOn = dispatch(ifStillOnPage());
      updatePayload({ destination: { type: 'external', sourceId } });
      await logFailure(banksInfo.refetch(), 'The banks could not be renewed');
      dispatch(moveOn(next));
    },
  });
  const choose = (destination: WithdrawDestination) => () => {
    updatePayload({ destination });
    navigateToNextScreen();
  };
  const banks = banksInfo.data ?? [];
  return (
    <List useDivider={-1}>
      {banks.map(({ id, bankLabel, sourceId }) => (
        <ListItem.Text
          key={id}
          minHeight={75}
          left={<VelorIcon.Bank {...SIZE} colorSetting="icon.primary" />}
          title={bankLabel}
          subtitle="Linked Bank"
          onPress={choose({ type: 'external', sourceId })}
        />
      ))}
      {strategyKey !== 'cash' && (
        <ListItem.Text
          minHeight={75}
          left={<VelorIcon.Dollar {...SIZE} colorSetting="icon.primary" />}
          title={cashName}
          subtitle="Earn interest on your money"
          onPress={choose({ type: 'cash' })}
        />
      )}
      {!banks.length && (
        <ListItem.Text
          minHeight={75}
          left={isLinking ? <Spinner size={24} /> : <VelorIcon.Bank {...SIZE} colorSetting="icon.primary" />}
          title="Add a Bank"
          subtitle="Withdraw to a newly linked bank"
          onPress={() => {
            if (!isLinking) initiate();
          }}
        />
      )}
    </List>
  );
};

export const WithdrawalChooseDestination = () => {
  const { banksInfo } = useWithdrawalContext();
  return (
    <ChoicePage
      name="Withdrawals/ChooseDestination"
      title="Where would you like to withdraw your funds to?"
      failure={findFailure([banksInfo])}
      isLoading={!banksInfo.data}
    >
      <DestinationOptions />
    </ChoicePage>
  );
};
