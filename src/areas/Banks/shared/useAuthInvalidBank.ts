import { admin } from '../../../core/accounts/admin';
import { useSelector } from '../../../core/store/hooks';

/** The first linked bank whose link has to be renewed. */
export const useAuthInvalidBank = () =>
  useSelector((state) => admin.getBanks(state).find(({ linkStatus }) => linkStatus === 'authInvalid'));
