import { type ReactNode, useEffectEvent, useLayoutEffect } from 'react';

import { admin } from '../../../core/accounts/admin';
import { accountHooks } from '../../../core/accounts/hooks';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { logFailure } from '../../../core/store/logFailure';
import { AccountSelector } from '../../../design/widgets/account-selector/AccountSelector';
import { useNavigationFocus } from '../../../navigation/hooks';
import { handleAccountSelection } from '../../Funding/shared/placeholderAccounts';
import { AsyncPage } from '../../Settings/shared/AsyncPage';

/** The banks of the account that is chosen on the pages of the Account tab, else all. */
export const useChosenBanks = () => useSelector((state) => admin.getBanks(state, admin.getSelectedAccountId(state)));

/** A page about the linked banks, of one account or of all. */
export const BanksPage = ({ title, Body }: { title: string; Body: ReactNode }) => {
  const dispatch = useDispatch();
  const request = useSelector((state) => admin.banksRequest(state));
  const isFocused = useNavigationFocus();
  const tryAgain = useEffectEvent(() => {
    if (request.errorMsg && !request.inFlight) void logFailure(dispatch(admin.fetchBanks()));
  });
  useLayoutEffect(() => {
    if (isFocused) tryAgain();
  }, [isFocused]);

  const accountId = accountHooks.useSelectedAccountId() ?? undefined;
  const options = accountHooks.useOpenAccountOptions().map((option) => ({
    ...option,
    onPress: () => void dispatch(handleAccountSelection(option.accountId, admin.selectAccountId(option.accountId))),
  }));
  const selector = <AccountSelector options={options} selectedAccountId={accountId} showSummaryLink={false} />;
  return <AsyncPage title={title} request={request} Body={Body} BackRowCTA={selector} />;
};
