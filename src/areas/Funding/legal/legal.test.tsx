import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';

import { admin } from '../../../core/accounts/admin';
import * as client from '../../../core/rest/client';
import { SAFE_TO_RETRY } from '../../../core/timeLimits';
import { navigateFromPage } from '../engine/moves';
import { renderInFlow } from '../shared/testing';
import { CryptoLegalScreen } from './CryptoLegalScreen';
import { FundingAgreementsScreen } from './FundingAgreementsScreen';
import { IntervalFundRiskScreen } from './IntervalFundRiskScreen';

jest.mock('../engine/moves', () => ({ navigateFromPage: jest.fn(() => async () => {}) }));

const to = (destination: string, amount: number) => ({ destination, amount, percent: 0 });

const flow = {
  accountId: 'A3',
  flowType: 'default-funding-flow',
  amount: 2000,
  destinations: [to('coinvault', 1000), to('grovehouse', 1000), to('corestone', 0)],
} as const;

test('the flow waits on its page until the crypto agreements are accepted', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  const post = jest.spyOn(client, 'POST').mockResolvedValueOnce({ success: false, errorMsg: 'Not now' });
  const { store } = await renderInFlow(<CryptoLegalScreen />, {
    ...flow,
    destinations: [...flow.destinations],
  });
  await userEvent.press(screen.getByText('Agree'));
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
  expect(alert.mock.lastCall?.[1]).toContain('Not now');
  expect(navigateFromPage).not.toHaveBeenCalled();

  const account = admin.getAccount('A3', store.getState())!;
  const flags = { ...account.flags, hasAcceptedCryptoLegalAgreements: true };
  post.mockResolvedValueOnce({ success: true, account: { ...account, flags } } as never);
  // The button ignores a second press that follows too soon.
  await waitFor(async () => {
    await userEvent.press(screen.getByText('Agree'));
    expect(post).toHaveBeenCalledTimes(2);
  });
  await waitFor(() => expect(navigateFromPage).toHaveBeenCalledTimes(1));
  expect(admin.getAccount('A3', store.getState())?.flags).toEqual(flags);
  expect(post).toHaveBeenLastCalledWith('/account/join-crypto?accountId=A3', {}, SAFE_TO_RETRY);
});

test('the warning about late payouts lists only funded strategies', async () => {
  await renderInFlow(<IntervalFundRiskScreen />, { ...flow, destinations: [...flow.destinations] });
  expect(await screen.findByText('Grovehouse')).toBeOnTheScreen();
  expect(screen.getAllByText('View Prospectus')).toHaveLength(1);
});

test('agreements name their strategies, and link to further texts', async () => {
  await renderInFlow(<FundingAgreementsScreen />, { ...flow, destinations: [...flow.destinations] });
  expect(await screen.findByText(/^Grovehouse can be bought/)).toBeOnTheScreen();
  await userEvent.press(screen.getByText('More info'));
  expect(await screen.findByText('What you agree to')).toBeOnTheScreen();
});
