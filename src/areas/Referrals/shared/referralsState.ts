import { plainSlice } from '../../../core/store/plainSlice';

/** Reward for an invitation. Only an "unclaimed" one can be claimed. */
export type Reward = { rewardId: string; status: string; amountAwarded?: number; refereeUserId?: string };

type InvitedUser = { userId: string; title?: string; redeemed: boolean };

/** The chance of a cash reward between `min` and `max`; the probability goes from 0 to 1. */
export type RewardBucket = { min: number; max: number; probability: number };

/** The user's referrals and rewards, as the service sends them. */
export type ReferralsRecord = {
  referral?: { allRewards?: Reward[]; users?: InvitedUser[]; accumulatedPayoutAmount?: number };
  strategy?: { referralStrategyKey?: string; menuLandingHeader?: string; menuLandingText?: string };
  fees?: { offset?: { validUntil: string; header: string; infoText: string } | null };
  rewardBonusInfo?: { rewardBuckets?: RewardBucket[] } | null;
};

/** Explains what is missing before rewards can be claimed. */
type CantClaimInfo = { header?: string; body?: string; button?: { text?: string; action?: string } };

export type RewardInfoRecord = { cantClaimInfo?: CantClaimInfo | null };

declare module '../../../core/store/types' {
  interface StoreState {
    referrals: {
      /** Both records are null until the first response. */
      referrals: ReferralsRecord | null;
      rewardInfo: RewardInfoRecord | null;
      /** Rewards that are being claimed, by id. */
      claiming: string[];
      /** Strategies of claims whose response was lost, by reward id. These claims may have gone through. */
      unknown: Record<string, string>;
    };
  }
}

export const { reducer, set: setReferrals } = plainSlice('referrals', {
  referrals: null,
  rewardInfo: null,
  claiming: [],
  unknown: {},
});
