/*
 * Runs the settings page against an in-memory backend and checks that switching Yieldbox off sends
 * one request, closes the drawer and goes back once. The request is held open so that the second
 * press falls into the time of sending.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import { back } from '../../../core/navigation/commands';
import { startSession } from '../../../core/session';
import { renderPage } from '../../../sdui/testing/renderPage';
import { mockAccountRefresh, refreshAccount } from '../testing';
import { YieldboxSettings } from './YieldboxSettings';

jest.mock('../../../platform/alert');
// Replaces back alone with a spy and keeps the other commands real, so the test can count how
// often the page is left.
jest.mock('../../../core/navigation/commands', () => ({
  ...jest.requireActual('../../../core/navigation/commands'),
  back: jest.fn(() => ({ type: 'back' })),
}));

const ADA = 'ada+yieldbox@example.com';

test('Yieldbox is switched off once, even if the button is pressed twice and the refresh fails', async () => {
  startSession();
  mockAccountRefresh();
  // The refresh of the account fails here, yet the page must still count the change as done and
  // close.
  refreshAccount.mockRejectedValue(new Error('Not now'));
  const backend = createBackend();
  // The call gets no answer until release is called below.
  backend.controls.setFault('SetYieldboxEnabled', { hold: true });
  await renderPage(YieldboxSettings, {
    backend,
    signedInAs: ADA,
    params: { accountId: 'A1-yieldbox' },
  });
  const user = userEvent.setup();
  await user.press(await screen.findByText('Turn Off Yieldbox'));
  await user.press(screen.getByText('Deactivate Yieldbox'));
  // Found by role and name this time, which also requires that the button keeps its name while it
  // is loading.
  await user.press(screen.getByRole('button', { name: 'Deactivate Yieldbox' }));
  // Checked before the release, while the first request is still pending: the second press must
  // not have sent another.
  expect(backend.controls.callsOf('SetYieldboxEnabled')).toHaveLength(1);
  backend.controls.release('SetYieldboxEnabled');
  // Confirms the change in the backend's own data, not just on the screen.
  await waitFor(() => expect(backend.findInvestor(ADA)!.yieldboxEnabled).toBe(false));
  await waitFor(() => expect(screen.queryByText('Deactivate Yieldbox')).toBeNull());
  expect(back).toHaveBeenCalledTimes(1);
});
