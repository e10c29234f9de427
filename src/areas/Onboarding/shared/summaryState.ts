import type { AccountRecord } from '../../../core/accounts/records';
import { getOnboardingAccount } from '../../../core/ports';
import { useSelector } from '../../../core/store/hooks';
import { getUserSelector } from '../../../core/user/selectors';
import type { UserRecord } from '../../../core/user/userState';

/** Steps on the way to the first investment, in order. */
export const ONBOARDING_SUMMARY_STATES = [
  'CREATE_USER',
  'FINALIZE_USER',
  'CREATE_ACCOUNT',
  'CREATE_RISK_PROFILE',
  'FUND_ACCOUNT',
  'HAS_FUNDED_ACCOUNT',
] as const;

type OnboardingSummaryState = (typeof ONBOARDING_SUMMARY_STATES)[number];

/** Excludes the last state, which is no step. */
export const ONBOARDING_SUMMARY_STATE_TOTAL_STEPS = ONBOARDING_SUMMARY_STATES.length - 1;

export const getOnboardingSummaryState = (
  user: Pick<UserRecord, 'hasPin' | 'state'> | null,
  account: { flags: Pick<AccountRecord['flags'], 'hasRiskProfile' | 'hasTransferInitiated'> } | null,
): OnboardingSummaryState => {
  if (!user) return 'CREATE_USER';
  if (!user.hasPin) return 'FINALIZE_USER';
  if (user.state !== 'open') return 'HAS_FUNDED_ACCOUNT';
  if (!account) return 'CREATE_ACCOUNT';
  if (!account.flags.hasRiskProfile) return 'CREATE_RISK_PROFILE';
  return account.flags.hasTransferInitiated ? 'HAS_FUNDED_ACCOUNT' : 'FUND_ACCOUNT';
};

export const useGetOnboardingSummaryState = () =>
  useSelector((state) => getOnboardingSummaryState(getUserSelector(state), getOnboardingAccount(state)));
