import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { createOrContinue } from '../../../core/ports';
import { answer } from '../../../core/testing';
import { renderPage } from '../../../sdui/testing/renderPage';
import { reducer as referrals } from '../shared/referralsState';
import { CantClaim } from './CantClaim';

const reply = (action?: string) => ({
  success: true,
  referrals: { referral: { allRewards: [{ rewardId: 'r1', status: 'unclaimed' }] } },
  rewardInfo: { cantClaimInfo: action ? { header: 'Not yet', button: { text: 'Go on', action } } : null },
});
const GET = 'GET /user/v2/referrals';

test('the page opens the missing step, and redirects to the claim page once that is done', async () => {
  const opening = jest.fn(() => () => undefined);
  createOrContinue.fill(opening);
  answer({ [GET]: reply('CREATE_INDIVIDUAL_ACCOUNT') });
  const { setFocused, replacedBy } = await renderPage(<CantClaim />, { reducers: { referrals } });
  await screen.findByText('Not yet');
  await userEvent.press(screen.getByRole('button', { name: 'Go on' }));
  await waitFor(() => expect(opening).toHaveBeenCalledWith('individual'));

  answer({ [GET]: reply() });
  await setFocused(false);
  await setFocused(true);
  await waitFor(() => expect(replacedBy).toEqual(['ReferralClaim']));
});

test('the page stays open for a reward that can never be claimed', async () => {
  answer({ [GET]: reply() });
  const { replacedBy, store } = await renderPage(<CantClaim />, { reducers: { referrals } });
  await waitFor(() => expect(store.getState().referrals.referrals).not.toBeNull());
  expect(screen.getByText('You are not eligible to claim rewards at this time.')).toBeOnTheScreen();
  expect(replacedBy).toEqual([]);
});
