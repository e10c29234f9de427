import { admin } from '../../core/accounts/admin';
import { accountHooks } from '../../core/accounts/hooks';
import { useDispatch, useSelector } from '../../core/store/hooks';
import { AccountSelector } from '../../design/widgets/account-selector/AccountSelector';

/**
 * Selects one account, or all, for the pages of the Account tab. `withClosed` is for pages with data of closed
 * accounts.
 */
export const AccountFilter = ({ withClosed = false }: { withClosed?: boolean }) => {
  const dispatch = useDispatch();
  const options = useSelector((state) =>
    withClosed ? admin.getAccountOptions(state) : admin.selectActiveOptionsWithTotal(state),
  ).map((option) => ({
    ...option,
    onPress: () => dispatch(admin.selectAccountId(option.accountId)),
  }));
  const selectedAccountId = accountHooks.useSelectedAccountId() ?? undefined;
  return <AccountSelector options={options} selectedAccountId={selectedAccountId} showSummaryLink={false} />;
};
