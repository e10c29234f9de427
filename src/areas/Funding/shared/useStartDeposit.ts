import { admin } from '../../../core/accounts/admin';
import { useStore } from '../../../core/store/hooks';
import type { StoreAction } from '../../../core/store/types';
import { useGlobalDrawer } from '../../../sdui/globalDrawer/useGlobalDrawer';

/** Starts to put money in, into the given account or any other that takes it. Where none does, a drawer tells why. */
export const useStartDeposit = () => {
  const { dispatch, getState } = useStore();
  const { openDrawer } = useGlobalDrawer();
  return (start: StoreAction, accountId?: string) => {
    const open = admin.selectActiveAccounts(getState());
    const asked = accountId ? open.filter((account) => account.accountId === accountId) : open;
    if (!asked.length || asked.some(({ permissions }) => permissions.canDeposit)) dispatch(start);
    else openDrawer('verifyAccount', { blockedActionType: 'Deposit' });
  };
};
