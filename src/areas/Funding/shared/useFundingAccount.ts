import { useMemo } from 'react';

import { admin } from '../../../core/accounts/admin';
import { useSelector } from '../../../core/store/hooks';
import { useCashStrategyName } from '../../Strategy/shared/cashName';
import { findPayingBank } from './fundingSource';
import { useFundingFlowContext } from './useFundingFlowContext';

/** Account of the flow, with details for its pages. Outside a flow it is the last flow's account. */
export const useFundingAccount = () => {
  const { accountId, sourceType, sourceId } = useFundingFlowContext().state;
  const account = useSelector((store) => admin.getAccount(accountId, store));
  const allBanks = useSelector((store) => admin.getBanks(store));
  const { errorMsg, inFlight } = useSelector((store) => admin.banksRequest(store));
  const canLinkBank = useSelector((store) => admin.canLinkBank(accountId, store));
  const maximumRecurringTransfers = useSelector((store) => admin.getMaximumRecurringTransfers(accountId, store));
  const cashName = useCashStrategyName({ accountId: account?.accountId });

  const banks = useMemo(
    () => (account ? allBanks.filter((bank) => bank.accountId === account.accountId) : []),
    [account, allBanks],
  );
  const bankAccount = findPayingBank(banks, sourceId);
  return {
    account,
    cashBalance: account?.cash ?? 0,
    crypto: {
      canAccess: account?.cryptoAccess.canAccess ?? false,
      agreementAccepted: account?.flags.hasAcceptedCryptoLegalAgreements ?? false,
    },
    banks,
    /** Bank that pays. */
    bankAccount,
    /** True if the chosen bank was unlinked. After a failed refresh it can also be missing because it is new. */
    isBankGone: sourceType === 'external' && Boolean(sourceId) && !bankAccount && !errorMsg && !inFlight,
    canLinkBank,
    maximumRecurringTransfers,
    sourceLabel: sourceType === 'external' ? (bankAccount?.label ?? '') : `Velor ${cashName}`,
  };
};
