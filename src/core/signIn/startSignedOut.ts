import type { Thunk } from '../store/types';
import { attribution } from './attribution';
import { askDevice } from './biometrics';
import { Logout } from './logout';
import { fetchRefferalData } from './referralWelcome';

/** A start without a stored sign-in. The log-out's reset also forgets what the start has fetched so far: fetch it again. */
export const startSignedOut = (): Thunk<Promise<void>> => async (dispatch) => {
  await dispatch(Logout());
  void dispatch(fetchRefferalData());
  void dispatch(askDevice());
  void dispatch(attribution.restoreOnboardFlow());
};
