import { laterActions } from '../../../core/store/laterActions';
import type { Thunk } from '../../../core/store/types';
import { laterFrom } from '../../../platform/laterCode';

const later = laterFrom(() => import('../later'));

/** Older onboarding flow, loaded on first use. */
export const withOnboard = laterActions(later('onboard'));

/** Resolves to whether the e-mail was sent. A failure is shown in an alert. */
export const resendVerificationEmail =
  (options?: { skipAlert?: boolean }): Thunk<Promise<boolean>> =>
  async (dispatch) =>
    (await dispatch(withOnboard(({ onboard }) => onboard.resendVerificationEmail(options)))) === true;
