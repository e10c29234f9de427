import { createSelector } from '@reduxjs/toolkit';

import { createLatest } from '../../../core/latest';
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
  rewards.reduce((cents, { amountAwarded = 0 }) => cents + Math.round(amountAwarded * 100), 0) / 100;

export const useUnclaimedRewards = () => useSelector(getUnclaimedRewards);

/** Of one reward, or of all that can be claimed. */
export const useUnclaimedRewardsTotal = (rewardId?: string) =>
  totalOf(useUnclaimedRewards().filter((reward) => !rewardId || reward.rewardId === rewardId));

export const useRewardInfo = () => useSelector(getRewardInfo);

type ReferralsAnswer = { referrals: ReferralsRecord | null; rewardInfo: RewardInfoRecord | null };

const latest = createLatest();

/**
 * Gives what the service answered, also where a later request decides what is held. Undefined when it refused, and then
 * what is held stays.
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
