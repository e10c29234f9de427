import { answer, createCoreStore } from '../../../core/testing';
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
  ['is found in the list of referrals', invited('lea'), invited('lea', 'tom'), true, /^$/],
  ['was not added', invited('lea'), invited('lea'), false, /check your network/],
  ['can’t be looked up', invited('lea'), lost, false, /may be added already/],
  ['has no earlier list to compare', lost, invited('lea'), false, /may be added already/],
])('an added friend whose response was lost %s', async (_, before, after, isAdded, expectedMessage) => {
  const { dispatch } = createCoreStore({ referrals });
  answer({ [LIST]: before });
  await dispatch(fetchReferrals()).catch(() => {});
  answer({ [ADD]: lost, [LIST]: after });
  const { success, message = '' } = await dispatch(addReferral('tom@example.com'));
  expect(success).toBe(isAdded);
  expect(message).toMatch(expectedMessage);
});
