import { laterActions } from '../../../core/store/laterActions';

/** The way of new investors, step by step. Its code comes when it is first needed. */
const withOnboardV2 = laterActions(() => import('../joining/onboardV2'));

/** Opens the next step. It never fails: what went wrong has been told. */

export const verifyEmail = (email: string, token: string) =>
  withOnboardV2(({ onboardV2 }) => onboardV2.verifyEmail(email, token));
