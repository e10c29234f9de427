import { ifWithdrawalPermitted } from '../../../core/accounts/permittedStarts';
import { numberFormat } from '../../../core/format/numberFormat';
import { useDispatch } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { NoOpenAccount } from '../../../design/widgets/account-selector/NoOpenAccount';
import { List } from '../../../design/widgets/list/List';
import { ListItem } from '../../../design/widgets/list/ListItem';
import { type AccountsQuery, useAccountsQuery } from '../../../graphql/generated/operations';
import { ChoicePage, findFailure } from './ChoicePage';
import { changeFlow } from './flowState';
import { withAccount } from './steps';
import { useWithdrawalContext } from './WithdrawContextProvider';

type AccountOption = NonNullable<NonNullable<NonNullable<AccountsQuery['user']>['accounts']>[number]>;

export const AccountItem = ({ accountOption, onPress }: { accountOption: AccountOption; onPress: () => void }) => (
  <ListItem.Text
    minHeight={68}
    title={accountOption.accountLabel}
    subtitle={`Balance ${numberFormat.formatAsBalance(accountOption.accountCapital?.total)}`}
    onPress={onPress}
  />
);

export const WithdrawalChooseAccount = () => {
  const dispatch = useDispatch();
  const { open, initialPayloadState, canGoNext, next } = useWithdrawalContext();
  const accounts = useAccountsQuery();
  const options = accounts.data?.user?.accounts ?? [];
  const choose = (accountId: string) => {
    const onContinue = () => {
      dispatch(
        changeFlow(open, ({ payload, forceDestinationScreen }) => ({
          payload: withAccount(payload, initialPayloadState, accountId),
          forceDestinationScreen: payload.accountId === accountId && forceDestinationScreen,
        })),
      );
      dispatch(next);
    };
    void logFailure(
      dispatch(ifWithdrawalPermitted(onContinue, accountId)),
      'The account of a withdrawal could not be chosen',
    );
  };
  return (
    <ChoicePage
      name="Withdrawals/ChooseAccount"
      title="Which account do you want to withdraw from?"
      failure={findFailure([accounts])}
      isLoading={!accounts.data || !canGoNext}
    >
      {options.length === 0 && <NoOpenAccount />}
      <List useDivider={-1}>
        {options.map(
          (option) =>
            option && (
              <AccountItem key={option.accountId} accountOption={option} onPress={() => choose(option.accountId)} />
            ),
        )}
      </List>
    </ChoicePage>
  );
};
