import { goto } from '../../../core/navigation/commands';
import { generalLogger } from '../../../core/reporting/loggers';
import type { Thunk } from '../../../core/store/types';
import { fetchReferrals, isReferralClaimed } from '../shared/referrals';

/** Where a reward can be claimed, or why it can't. */
export const handleDeepLinkToReward =
  (rewardId?: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { referrals, rewardInfo } = (await dispatch(fetchReferrals())) ?? getState().referrals;
    const reward = referrals?.referral?.allRewards?.find((one) => one.rewardId === rewardId);
    if (!reward) {
      // Links outlive their rewards.
      generalLogger.info('There is no reward to navigate to');
      dispatch(goto('ReferralDashboard'));
    } else if (reward.status === 'unclaimed' && !rewardInfo?.cantClaimInfo) {
      dispatch(goto('ReferralClaim', { rewardId }));
    } else {
      dispatch(goto(isReferralClaimed(reward.status) ? 'ReferralClaimed' : 'ReferralCantClaim'));
    }
  };
