import { laterActions } from '../../../core/store/laterActions';

/** The older way through onboarding. Its code comes when it is first needed. */
export const withOnboard = laterActions(() => import('../onboard/onboard'));

/** Ends after the investor was told, and never fails. */
export const resendVerificationEmail = (options?: { skipAlert?: boolean }) =>
  withOnboard(({ onboard }) => onboard.resendVerificationEmail(options));
