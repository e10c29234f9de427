import { goto } from '../../../core/navigation/commands';
import { generalLogger } from '../../../core/reporting/loggers';
import type { Thunk } from '../../../core/store/types';
import { fetchReferrals, isReferralClaimed } from '../shared/referrals';

/** Opens the page to claim a reward, or the one that explains why that isn't possible. */
export const handleDeepLinkToReward =
  (rewardId?: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { referrals, rewardInfo } = (await dispatch(fetchReferrals())) ?? getState().referrals;
    const reward = referrals?.referral?.allRewards?.find((one) => one.rewardId === rewardId);
    if (!reward) {
      // An old link may name a reward that no longer exists.
      generalLogger.info('There is no reward to navigate to');
      dispatch(goto('ReferralDashboard'));
    } else if (reward.status === 'expired' || (reward.status === 'unclaimed' && !rewardInfo?.cantClaimInfo)) {
      // The claim page also says when a reward has expired.
      dispatch(goto('ReferralClaim', { rewardId }));
    } else {
      dispatch(goto(isReferralClaimed(reward.status) ? 'ReferralClaimed' : 'ReferralCantClaim'));
    }
  };
