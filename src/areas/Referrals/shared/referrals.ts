import { createSelector } from '@reduxjs/toolkit';

import { toCents } from '../../../core/format/cents';
import { createLatestRequest } from '../../../core/overlappingRequests';
import { generalLogger } from '../../../core/reporting/loggers';
import { GET, type Reply } from '../../../core/rest/client';
import { inSession } from '../../../core/session';
import { useSelector } from '../../../core/store/hooks';
import type { StoreState, Thunk } from '../../../core/store/types';
import { type ReferralsRecord, type Reward, type RewardInfoRecord, setReferrals } from './referralsState';

export const getReferrals = (state: StoreState) => state.referrals.referrals;
export const getReferralStrategy = (state: StoreState) => getReferrals(state)?.strategy;
export const getRewardInfo = (state: StoreState) => state.referrals.rewardInfo;

const NO_REWARDS: Reward[] = [];

const getRewards = (state: StoreState) => getReferrals(state)?.referral?.allRewards ?? NO_REWARDS;

const getUnclaimedRewards = createSelector([getRewards], (rewards) =>
  rewards.filter(({ status }) => status === 'unclaimed'),
);

export const isReferralClaimed = (status: string) => ['awarded', 'claimed', 'pending'].includes(status);

export const totalOf = (rewards: Reward[]) =>
  rewards.reduce((cents, { amountAwarded = 0 }) => cents + toCents(amountAwarded), 0) / 100;

export const useUnclaimedRewards = () => useSelector(getUnclaimedRewards);

/** Total of one claimable reward, or of all. */
export const useUnclaimedRewardsTotal = (rewardId?: string) =>
  totalOf(useUnclaimedRewards().filter((reward) => !rewardId || reward.rewardId === rewardId));

export const useRewardInfo = () => useSelector(getRewardInfo);

type ReferralsAnswer = { referrals: ReferralsRecord | null; rewardInfo: RewardInfoRecord | null };

const latest = createLatestRequest();

/**
 * Returns the response, even if the store keeps the data of a newer request. Undefined if the service refused: then the
 * store is unchanged.
 */
export const fetchReferrals = (): Thunk<Promise<ReferralsAnswer | undefined>> => async (dispatch, getState) => {
  const isLatest = latest.begin();
  const reply = await inSession(GET<Reply & Partial<ReferralsAnswer>>('/user/v2/referrals'));
  if (!reply.success) {
    generalLogger.warn('The invitations could not be loaded', reply.errorMsg);
    return undefined;
  }
  const { referrals = null, rewardInfo = null } = reply;
  if (isLatest() || !getReferrals(getState())) dispatch(setReferrals({ referrals, rewardInfo }));
  return { referrals, rewardInfo };
};
