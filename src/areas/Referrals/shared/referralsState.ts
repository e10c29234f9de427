import { plainSlice } from '../../../core/store/plainSlice';

/** What an invitation has earned. Only an "unclaimed" one can be claimed. */
export type Reward = { rewardId: string; status: string; amountAwarded?: number; refereeUserId?: string };

type InvitedUser = { userId: string; title?: string; redeemed: boolean };

/** The chance of a cash reward between `min` and `max`; the probability goes from 0 to 1. */
export type RewardBucket = { min: number; max: number; probability: number };

/** What the service reports about the investor's invitations, as it sends it. */
export type ReferralsRecord = {
  referral?: { allRewards?: Reward[]; users?: InvitedUser[]; accumulatedPayoutAmount?: number };
  strategy?: { referralStrategyKey?: string; menuLandingHeader?: string; menuLandingText?: string };
  fees?: { offset?: { validUntil: string; header: string; infoText: string } | null };
  rewardBonusInfo?: { rewardBuckets?: RewardBucket[] } | null;
};

/** What is missing before somebody can claim their rewards. */
type CantClaimInfo = { header?: string; body?: string; button?: { text?: string; action?: string } };

export type RewardInfoRecord = { cantClaimInfo?: CantClaimInfo | null };

declare module '../../../core/store/types' {
  interface StoreState {
    referrals: {
      /** Both records are null until the first answer. */
      referrals: ReferralsRecord | null;
      rewardInfo: RewardInfoRecord | null;
      /** Rewards that are being claimed, by id. */
      claiming: string[];
      /** The strategies of claims that were sent and never answered, by reward: they may have gone through. */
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
