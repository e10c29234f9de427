import { lazyActions } from '../../../core/store/lazyActions';
import type { Thunk } from '../../../core/store/types';
import { lazyFrom } from '../../../utils/lazyCode';

const later = lazyFrom(() => import('../later'));

/** Older onboarding flow, loaded on first use. */
export const withOnboard = lazyActions(later('onboard'));

/** Resolves to whether the e-mail was sent. A failure is shown in an alert. */
export const resendVerificationEmail =
  (options?: { skipAlert?: boolean }): Thunk<Promise<boolean>> =>
  async (dispatch) =>
    (await dispatch(withOnboard(({ onboard }) => onboard.resendVerificationEmail(options)))) === true;
