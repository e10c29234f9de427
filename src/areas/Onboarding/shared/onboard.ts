import { laterActions } from '../../../core/store/laterActions';
import type { Thunk } from '../../../core/store/types';
import { laterFrom } from '../../../platform/laterCode';

const later = laterFrom(() => import('../later'));

/** The older way through onboarding. Its code comes when it is first needed. */
export const withOnboard = laterActions(later('onboard'));

/** Tells whether it was sent. Whoever asked has been told of a failure by then. */
export const resendVerificationEmail =
  (options?: { skipAlert?: boolean }): Thunk<Promise<boolean>> =>
  async (dispatch) =>
    (await dispatch(withOnboard(({ onboard }) => onboard.resendVerificationEmail(options)))) === true;
