import type { ReactNode } from 'react';

import { admin } from '../../../core/accounts/admin';
import { accountHooks } from '../../../core/accounts/hooks';
import { useDispatch, useSelector } from '../../../core/store/hooks';
import { AccountSelector } from '../../../design/widgets/account-selector/AccountSelector';
import { handleAccountSelection } from '../../Funding/shared/placeholderAccounts';
import { AsyncPage } from '../../Settings/shared/AsyncPage';
import { useRetry } from '../../Settings/shared/useRetry';
import { isWaitingForDeposits, WAITING_FOR_DEPOSITS } from './waitingForDeposits';

/** Banks of the account selected in the Account tab, or all banks if none is. */
export const useChosenBanks = () =>
  useSelector((state) => admin.getBanks(state, admin.getSelectedOpenAccountId(state))).map((bank) => ({
    ...bank,
    subtitle: isWaitingForDeposits(bank) ? `${bank.subtitle ?? ''}\n${WAITING_FOR_DEPOSITS}`.trim() : bank.subtitle,
  }));

/** Page about the linked banks of one account, or of all. */
export const BanksPage = ({ title, Body }: { title: string; Body: ReactNode }) => {
  const dispatch = useDispatch();
  const request = useSelector((state) => admin.banksRequest(state));
  const areKnown = useSelector((state) => admin.areBanksKnown(state));
  useRetry(request, () => admin.fetchBanks());

  const accountId = accountHooks.useSelectedOpenAccountId() ?? undefined;
  const options = accountHooks.useOpenAccountOptions().map((option) => ({
    ...option,
    onPress: () => void dispatch(handleAccountSelection(option.accountId, admin.selectAccountId(option.accountId))),
  }));
  const selector = <AccountSelector options={options} selectedAccountId={accountId} showSummaryLink={false} />;
  return <AsyncPage title={title} request={request} isKnown={areKnown} Body={Body} BackRowCTA={selector} />;
};
