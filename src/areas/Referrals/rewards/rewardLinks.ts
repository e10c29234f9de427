import { goto } from '../../../core/navigation/commands';
import { generalLogger } from '../../../core/reporting/loggers';
import type { Thunk } from '../../../core/store/types';
import { ownValue } from '../../../sdui/json';
import { fetchReferrals, getRewardsById, isReferralClaimed } from '../shared/referrals';

/** Where a reward can be claimed, or why it can't. */
export const goToReward =
  (rewardId?: string): Thunk =>
  (dispatch, getState) => {
    const reward = ownValue(getRewardsById(getState()), rewardId ?? '');
    if (!reward) {
      generalLogger.error('There is no reward to navigate to');
      return dispatch(goto('ReferralDashboard'));
    }
    if (reward.status === 'unclaimed') return dispatch(goto('ReferralClaim', { rewardId }));
    return dispatch(goto(isReferralClaimed(reward.status) ? 'ReferralClaimed' : 'ReferralCantClaim'));
  };

export const handleDeepLinkToReward =
  (rewardId?: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(fetchReferrals());
    dispatch(goToReward(rewardId));
  };
