import { admin } from '../../../../core/accounts/admin';
import type { AccountPermissionType } from '../../../../core/accounts/constants';
import { useStore } from '../../../../core/store/hooks';
import type { StoreAction } from '../../../../core/store/types';
import { useGlobalDrawer } from '../../../../sdui/globalDrawer/useGlobalDrawer';

/** Makes of an action what a press runs: the action where all accounts allow it, else the drawer that tells why not. */
export const usePermitted = () => {
  const { dispatch, getState } = useStore();
  const { openDrawer } = useGlobalDrawer();
  return (permission: AccountPermissionType, action: StoreAction) => () => {
    if (admin.isPermitted(null, getState(), permission)) dispatch(action);
    else openDrawer('verifyAccount', { blockedActionType: permission });
  };
};
