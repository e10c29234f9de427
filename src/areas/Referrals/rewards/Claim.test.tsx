import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import { admin } from '../../../core/accounts/admin';
import { analyticsClient } from '../../../core/analytics/testServices';
import { eventBus } from '../../../core/store/eventBus';
import { answer, makeAccount } from '../../../core/testing';
import { showAlert } from '../../../platform/alert';
import { renderPage } from '../../../sdui/testing/renderPage';
import { reducer as referrals, setReferrals } from '../shared/referralsState';
import { Claim } from './Claim';

jest.mock('../../../platform/alert');

const moneyMoved = jest.fn(() => () => undefined);

const record = (statuses: Record<string, string>) => ({
  referral: {
    allRewards: Object.entries(statuses).map(([rewardId, status]) => ({ rewardId, status, amountAwarded: 19.99 })),
  },
});

const fresh = (statuses: Record<string, string>) => ({ success: true, referrals: record(statuses), rewardInfo: null });

const claimOf = (rewardId: string) => `POST /referrals/reward/${rewardId}/claim`;

beforeEach(() => {
  jest.clearAllMocks();
  eventBus.register('transfer/created', moneyMoved);
});

const open = async (params: { rewardId?: string } = {}) => {
  const page = await renderPage(Claim, {
    backend: createBackend(),
    signedInAs: 'gwen@example.com',
    reducers: { referrals },
    params,
  });
  await act(async () => {
    page.store.dispatch(setReferrals({ referrals: record({ r1: 'unclaimed', r2: 'unclaimed' }) }));
    page.store.dispatch(
      admin.setState('accounts', [makeAccount({ accountId: 'G1', cryptoAccess: { canAccess: false } })]),
    );
  });
  await userEvent.press(await screen.findByRole('radio', { name: /Uplands/ }));
  // This strategy is locked, so the selection doesn't change.
  await userEvent.press(screen.getByRole('radio', { name: /Coinvault/ }));
  const button = () =>
    screen.getByRole('button', { name: `Invest ${params.rewardId ? '$19.99' : '$39.98'} into Uplands` });
  return { ...page, button, press: () => userEvent.press(button()) };
};

const claimsIn = (calls: { call: string }[]) => calls.filter(({ call }) => call.endsWith('/claim')).length;

test.each([
  ['whose response was lost', new TypeError('Failed to fetch')],
  ['that ended in a server error', Response.json({ success: false }, { status: 500 })],
])('a claim %s counts if the service has recorded it, and account data is refreshed', async (_, reply) => {
  const calls = answer({
    [claimOf('r1')]: { success: true },
    [claimOf('r2')]: reply,
    'GET /user/v2/referrals': fresh({ r1: 'pending', r2: 'pending' }),
  });
  const { press, replacedBy } = await open();
  await press();
  await waitFor(() => expect(replacedBy).toContain('ReferralClaimed'));
  expect(claimsIn(calls)).toBe(2);
  expect(moneyMoved).toHaveBeenCalled();
  expect(showAlert).not.toHaveBeenCalled();
});

test('a claim with an unknown outcome is looked up before the next press sends again', async () => {
  const broken = Response.json({ success: false, errorMsg: 'The market is closed.' }, { status: 500 });
  answer({ [claimOf('r1')]: broken, [claimOf('r2')]: new TypeError('Failed to fetch') });
  const { press, replacedBy } = await open();
  await press();
  const text = /^The market is closed\.\n\nYour reward may be invested already/;
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Reward not confirmed', expect.stringMatching(text)));

  const calls = answer({
    'GET /user/v2/referrals': fresh({ r1: 'claimed', r2: 'unclaimed' }),
    [claimOf('r2')]: { success: true },
  });
  await press();
  await waitFor(() => expect(replacedBy).toContain('ReferralClaimed'));
  expect(claimsIn(calls)).toBe(1);
});

test('a reward that was already claimed for another strategy shows an alert', async () => {
  answer({ [claimOf('r1')]: new TypeError('Failed to fetch'), [claimOf('r2')]: new TypeError('Failed to fetch') });
  const { press, replacedBy } = await open();
  await press();
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  answer({
    'GET /user/v2/referrals': fresh({ r1: 'claimed', r2: 'claimed' }),
  });
  await userEvent.press(await screen.findByRole('radio', { name: /Corestone/ }));
  await userEvent.press(screen.getByRole('button', { name: 'Invest $39.98 into Corestone' }));
  await waitFor(() => expect(replacedBy).toContain('ReferralClaimed'));
  expect(showAlert).toHaveBeenLastCalledWith('Your reward was claimed before', expect.any(String));
});

test('a reward that was claimed in another tab does not count as a failure', async () => {
  answer({
    [claimOf('r1')]: { success: false },
    [claimOf('r2')]: { success: false },
    'GET /user/v2/referrals': fresh({ r1: 'pending', r2: 'pending' }),
  });
  const { press, replacedBy } = await open();
  await press();
  await waitFor(() => expect(replacedBy).toContain('ReferralClaimed'));
  expect(jest.mocked(showAlert).mock.calls).toEqual([['Your reward was claimed before', expect.any(String)]]);
});

test('a page whose rewards were claimed on another page redirects to the confirmation', async () => {
  const { store, replacedBy } = await open();
  await act(async () => void store.dispatch(setReferrals({ referrals: record({ r1: 'pending', r2: 'pending' }) })));
  expect(replacedBy).toEqual(['ReferralClaimed']);
});

test('a refused reward shows an alert, and the others can’t be claimed again', async () => {
  answer({
    [claimOf('r1')]: { success: true },
    [claimOf('r2')]: { success: false },
    'GET /user/v2/referrals': new TypeError('Failed to fetch'),
  });
  const { press, replacedBy } = await open();
  await press();
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Failed to claim one or more of your referral rewards.'));
  expect(moneyMoved).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { name: 'Invest $19.99 into Uplands' })).toBeOnTheScreen();
  expect(replacedBy).toEqual([]);
});

test.each([
  ['one expired reward', { r1: 'expired' }, 'r1'],
  ['one expired reward of two', { r1: 'expired', r2: 'pending' }, undefined],
])('the claim page says after a refusal that the reward has expired: %s', async (_, statuses, rewardId) => {
  answer({
    [claimOf('r1')]: { success: false },
    [claimOf('r2')]: { success: true },
    'GET /user/v2/referrals': fresh(statuses),
  });
  const { press, replacedBy } = await open({ rewardId });
  await press();
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Failed to claim one or more of your referral rewards.'));
  expect(await screen.findByText('Your reward has expired')).toBeOnTheScreen();
  expect(screen.getByText('The $19.99 can no longer be invested.')).toBeOnTheScreen();
  expect(screen.getAllByRole('button', { name: 'Close' })).toHaveLength(2);
  expect(replacedBy).toEqual([]);
});

test('a page that offered a claimed reward shows another one as expired, and reports it as invalid', async () => {
  const params = { rewardId: 'r1' };
  const { store, replacedBy } = await open(params);
  params.rewardId = 'r2';
  await act(async () => void store.dispatch(setReferrals({ referrals: record({ r1: 'claimed', r2: 'expired' }) })));
  expect(screen.getByText('Your reward has expired')).toBeOnTheScreen();
  await waitFor(() =>
    expect(analyticsClient.track.mock.lastCall).toEqual(['referrals-v2-claim-invalid-rendered', expect.anything()]),
  );
  expect(replacedBy).toEqual([]);
});

test('a second press or an unlock does not claim again, and the confirmation appears after the unlock', async () => {
  let accept: (reply: object) => void = () => {};
  const held = new Promise<object>((resolve) => {
    accept = resolve;
  });
  const calls = answer({
    [claimOf('r1')]: held,
    [claimOf('r2')]: { success: true },
    'GET /user/v2/referrals': fresh({}),
  });
  const { press, lock, replacedBy } = await open();
  await press();
  await press();
  await lock(true);
  await lock(false);
  await press();
  expect(claimsIn(calls)).toBe(2);

  await lock(true);
  await act(async () => accept({ success: true }));
  expect(replacedBy).toEqual([]);
  await lock(false);
  await waitFor(() => expect(replacedBy).toContain('ReferralClaimed'));
});
