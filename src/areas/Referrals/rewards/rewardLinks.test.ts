/*
 * Follows links to rewards in a store with a faked service, and checks which page opens and what
 * the store holds afterwards. A second load fails in the meantime, which must not disturb the
 * first.
 */
import { answer, createCoreStore } from '../../../core/testing';
import { fetchReferrals } from '../shared/referrals';
import { reducer as referrals } from '../shared/referralsState';
import { handleDeepLinkToReward } from './rewardLinks';

const LIST = 'GET /user/v2/referrals';

const reply = (status: string, cantClaimInfo: object | null = null) => ({
  success: true,
  referrals: { referral: { allRewards: [{ rewardId: 'r1', status }] } },
  rewardInfo: { cantClaimInfo },
});

// The "pending" row also has an obstacle to claiming, which shows that the obstacle counts only
// for unclaimed rewards.
test.each([
  ['that can be claimed', 'r1', reply('unclaimed'), 'ReferralClaim'],
  ['that needs a deposit first', 'r1', reply('unclaimed', { header: 'One deposit to go' }), 'ReferralCantClaim'],
  ['that was claimed', 'r1', reply('pending', { header: 'One deposit to go' }), 'ReferralClaimed'],
  ['that has expired', 'r1', reply('expired'), 'ReferralClaim'],
  ['that doesn’t exist', 'r2', reply('unclaimed'), 'ReferralDashboard'],
])('the link to a reward %s opens the right page, even if another load fails', async (_, rewardId, answered, page) => {
  const { dispatch, getState, route } = createCoreStore({ referrals });
  // The promise below replaces this placeholder at once, since its executor runs synchronously.
  let arrive: (reply: object) => void = () => {};
  answer({
    [LIST]: new Promise<object>((resolve) => {
      arrive = resolve;
    }),
  });
  const followed = dispatch(handleDeepLinkToReward(rewardId));
  // The link's request is already waiting for its answer, so only the next load is affected and
  // fails.
  answer({});
  await expect(dispatch(fetchReferrals())).rejects.toThrow('Network');
  arrive(answered);
  await followed;
  expect(route()).toBe(page);
  expect(getState().referrals.referrals).toEqual(answered.referrals);
});
