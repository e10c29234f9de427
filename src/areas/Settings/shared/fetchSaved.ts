import { admin } from '../../../core/accounts/admin';
import type { ProfileRecord } from '../../../core/accounts/records';
import type { Thunk } from '../../../core/store/types';
import { user } from '../../../core/user/user';
import type { UserRecord } from '../../../core/user/userState';

// Functions that fetch the saved state after a lost response, to see whether a change was applied. Both throw if the
// service doesn't answer.

export const fetchFreshUser = (): Thunk<Promise<UserRecord>> => async (dispatch) => {
  const record = await dispatch(user.fetchUser({ onlyFetch: true }));
  if (!record) throw new Error('The user could not be loaded');
  return record;
};

export const fetchFreshProfiles = (): Thunk<Promise<ProfileRecord[]>> => async (dispatch, getState) => {
  if (!(await dispatch(admin.fetchProfiles()))) throw new Error('The profiles could not be loaded');
  return admin.getProfiles(getState());
};
