import { admin } from '../../../core/accounts/admin';
import { goto } from '../../../core/navigation/commands';
import { currentSession } from '../../../core/session';
import { logFailure } from '../../../core/store/logFailure';
import type { Thunk } from '../../../core/store/types';
import { showAlert } from '../../../platform/alert';

export const getLostConnectionText = (bankName: string | undefined) =>
  `We recently lost connection with your ${bankName ? `${bankName} account` : 'bank account'}`;

/** Resolves to whether money can move to or from the bank. If its link is broken, shows an alert that offers to renew it. */
export const checkBankLink =
  (accountId: string, bankId: string): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const findBroken = () =>
      admin
        .getBanks(getState(), accountId)
        .find(({ id, sourceId, linkStatus }) => [id, sourceId].includes(bankId) && linkStatus === 'authInvalid');
    if (!findBroken()) return true;
    const session = currentSession();
    // It may have been renewed elsewhere.
    await logFailure(dispatch(admin.fetchBanks()));
    const bank = findBroken();
    // A log-out clears the banks, too.
    if (!bank) return session === currentSession();
    showAlert('Re-link Bank Account', `${getLostConnectionText(bank.title)}.`, [
      { text: 'Not Now' },
      { text: 'Re-link Bank', onPress: () => dispatch(goto('BankReLink', { sourceId: bank.sourceId })) },
    ]);
    return false;
  };
