import { answer, startCore } from '../../../core/testing';
import { fetchReferrals } from '../shared/referrals';
import { reducer as referrals } from '../shared/referralsState';
import { addReferral } from './addReferral';

const LIST = 'GET /user/v2/referrals';
const ADD = 'POST /user/v2/referrals';
const lost = new TypeError('Failed to fetch');

const invited = (...users: string[]) => ({
  success: true,
  referrals: { referral: { users: users.map((userId) => ({ userId })) } },
});

test.each<[string, object, object, boolean, RegExp]>([
  ['is found among the invited', invited('lea'), invited('lea', 'tom'), true, /^$/],
  ['that never arrived', invited('lea'), invited('lea'), false, /check your network/],
  ['with nobody to tell', invited('lea'), lost, false, /may be added already/],
  ['without a list from before', lost, invited('lea'), false, /may be added already/],
])('a friend whose answer was lost: %s', async (_, before, after, isAdded, told) => {
  const { dispatch } = startCore({ referrals });
  answer({ [LIST]: before });
  await dispatch(fetchReferrals()).catch(() => {});
  answer({ [ADD]: lost, [LIST]: after });
  const { success, message = '' } = await dispatch(addReferral('tom@example.com'));
  expect(success).toBe(isAdded);
  expect(message).toMatch(told);
});
