import { admin } from '../../../../core/accounts/admin';
import type { AccountPermissionType } from '../../../../core/accounts/constants';
import { useStore } from '../../../../core/store/hooks';
import type { StoreAction } from '../../../../core/store/types';
import { useGlobalDrawer } from '../../../../sdui/globalDrawer/useGlobalDrawer';

/** Wraps an action for a button: runs it if all accounts allow it, otherwise opens a drawer with the reason. */
export const usePermitted = () => {
  const { dispatch, getState } = useStore();
  const { openDrawer } = useGlobalDrawer();
  return (permission: AccountPermissionType, action: StoreAction) => () => {
    if (admin.isPermitted(null, getState(), permission)) dispatch(action);
    else openDrawer('verifyAccount', { blockedActionType: permission });
  };
};
