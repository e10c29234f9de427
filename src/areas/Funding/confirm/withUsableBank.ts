import { admin } from '../../../core/accounts/admin';
import type { Thunk } from '../../../core/store/types';
import { Refusal } from '../../../core/submission/judge';
import { showAlert } from '../../../platform/alert';
import { checkBankLink } from '../../Banks/shared/brokenLink';
import { fetchFreshBanks } from '../../Banks/shared/fetchFreshBanks';
import { askToVerify, gotoVerification, isWaitingForDeposits } from '../../Banks/shared/waitingForDeposits';
import { findPayingBank } from '../shared/fundingSource';
import { type DepositOrder, NO_BANK, showNotSent } from './confirmFunding';

/** Adds the chosen bank's record to the order. If that bank can't pay, shows an alert and returns undefined. */
export const withUsableBank =
  (order: DepositOrder): Thunk<Promise<DepositOrder | undefined>> =>
  async (dispatch, getState) => {
    const { sourceType, sourceId, accountId } = order.state;
    if (sourceType !== 'external') return order;
    const shown = order.bankAccount;
    let bankAccount = shown;
    if (!shown || isWaitingForDeposits(shown)) {
      // The loaded banks can be outdated, or missing if they failed to load at the start.
      await dispatch(fetchFreshBanks());
      const chosen = shown?.id ?? sourceId;
      bankAccount = chosen ? findPayingBank(admin.getBanks(getState(), accountId), chosen) : undefined;
    }
    if (!bankAccount) {
      showNotSent(new Refusal(NO_BANK));
      return undefined;
    }
    if (!(await dispatch(checkBankLink(bankAccount.accountId, bankAccount.id)))) return undefined;
    if (!isWaitingForDeposits(bankAccount)) return { ...order, bankAccount };
    const { title, text } = askToVerify(bankAccount);
    showAlert(title, text, [
      { text: 'Not Now' },
      { text: 'Verify Bank', onPress: () => void dispatch(gotoVerification(bankAccount)) },
    ]);
    return undefined;
  };
