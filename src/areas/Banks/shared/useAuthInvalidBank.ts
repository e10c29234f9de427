import { admin } from '../../../core/accounts/admin';
import { useSelector } from '../../../core/store/hooks';

/** The given bank, or else the first one, if its link has to be renewed. */
export const useAuthInvalidBank = (wanted?: string) =>
  useSelector((state) =>
    admin
      .getBanks(state)
      .find(({ sourceId, linkStatus }) => linkStatus === 'authInvalid' && (!wanted || sourceId === wanted)),
  );
