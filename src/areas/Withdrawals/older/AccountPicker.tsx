import { ifWithdrawalPermitted } from '../../../core/accounts/permittedStarts';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { AccountList } from '../../../design/widgets/account-selector/AccountSelector';
import { NoOpenAccount } from '../../../design/widgets/account-selector/NoOpenAccount';
import { SimplePage } from '../../../design/widgets/simple-page/SimplePage';
import { withdrawal } from './withdrawal';

export const WithdrawalAccountPicker = () => {
  const dispatch = useDispatch();
  const options = useSelector((state) => withdrawal.getAccountOptions(state));
  const withPress = options.map((option) => ({
    ...option,
    onPress: () =>
      void logFailure(dispatch(ifWithdrawalPermitted(withdrawal.selectAccountId(option.accountId), option.accountId))),
  }));
  const Body = options.length ? <AccountList options={withPress} /> : <NoOpenAccount />;
  return <SimplePage title="Withdraw from which account?" Body={Body} />;
};
