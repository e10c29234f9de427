import { startOfDay, subDays } from 'date-fns';

import { admin } from '../../../../core/accounts/admin';
import type { ProfileRecord } from '../../../../core/accounts/records';
import { readDate } from '../../../../core/format/readDate';
import type { Thunk } from '../../../../core/store/types';
import type { FundingRoute } from '../routes.data';
import type { FundingRouteValidator } from './types';

/** Days after which the answers about risk are outdated. */
const PROFILE_LASTS = 90;

/** The home page offers the flow right after the log-in, while the profiles may still be loading. */
const loadProfile =
  (accountId?: string): Thunk<Promise<ProfileRecord>> =>
  async (dispatch, getState) => {
    if (!admin.areProfilesKnown(getState())) await dispatch(admin.fetchProfiles());
    return admin.getFinancialProfile(getState(), accountId);
  };

/** Throws without a financial profile, as there is nothing to update. */
const isRiskProfileStale: FundingRouteValidator = async ({ accountId }, _, dispatch) => {
  const { updatedAt } = await dispatch(loadProfile(accountId));
  if (typeof updatedAt !== 'string' && typeof updatedAt !== 'number') return false;
  return readDate(updatedAt) < subDays(startOfDay(new Date()), PROFILE_LASTS);
};

export const rolloverInvestingValidators = {
  'FundingV3/RolloverInvesting/RiskProfile/Intro': isRiskProfileStale,
  'FundingV3/RolloverInvesting/RiskProfile/TimeHorizon': isRiskProfileStale,
  'FundingV3/RolloverInvesting/RiskProfile/RiskLevel': isRiskProfileStale,
  'FundingV3/RolloverInvesting/InvestmentAllocation': () => true,
} satisfies Partial<Record<FundingRoute, FundingRouteValidator>>;
