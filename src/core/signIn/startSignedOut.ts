import type { Thunk } from '../store/types';
import { attribution } from './attribution';
import { readDeviceBiometrics } from './biometrics';
import { Logout } from './logout';
import { fetchRefferalData } from './referralWelcome';

/**
 * For a start without a stored sign-in. The log-out also clears data that the start has already loaded: load it again.
 */
export const startSignedOut = (): Thunk<Promise<void>> => async (dispatch) => {
  await dispatch(Logout());
  void dispatch(fetchRefferalData());
  void dispatch(readDeviceBiometrics());
  void dispatch(attribution.restoreOnboardFlow());
};
