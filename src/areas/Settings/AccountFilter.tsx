import { admin } from '../../core/accounts/admin';
import { accountHooks } from '../../core/accounts/hooks';
import { useDispatch, useSelector } from '../../core/store/hooks';
import { AccountSelector } from '../../design/widgets/account-selector/AccountSelector';

/** Chooses the account that the pages of the Account tab are about, or all of them. */
export const AccountFilter = () => {
  const dispatch = useDispatch();
  const options = useSelector((state) => admin.getAccountOptions(state)).map((option) => ({
    ...option,
    onPress: () => dispatch(admin.selectAccountId(option.accountId)),
  }));
  const selectedAccountId = accountHooks.useSelectedAccountId() ?? undefined;
  return <AccountSelector options={options} selectedAccountId={selectedAccountId} showSummaryLink={false} />;
};
