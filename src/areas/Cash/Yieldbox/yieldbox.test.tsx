import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import { valueOf } from '../../../../service/world/portfolio';
import { numberFormat } from '../../../core/format/numberFormat';
import { startSession } from '../../../core/session';
import { renderPage } from '../../../sdui/testing/renderPage';
import { YieldboxScreen } from './YieldboxScreen';

const ADA = 'ada+yieldbox@example.com';
const user = userEvent.setup();

beforeEach(() => startSession());

const page = <YieldboxScreen accountId="A2-yieldbox" />;

test('a failed load offers "Back" and a retry, and the total is that of the account', async () => {
  const backend = createBackend();
  backend.controls.setFault('YieldboxScreen_Query', { errors: [{ message: 'Not now' }], times: 1 });
  await renderPage(page, { backend, signedInAs: ADA });
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Back' })).toBeOnTheScreen();
  await user.press(screen.getByText('Continue'));
  expect(await screen.findByText('$2,149.36')).toBeOnTheScreen();
  // Retirement accounts have no explanation of taxes.
  expect(screen.queryByText('How Tax Optimization Works')).toBeNull();
  // Ada already has a recurring deposit.
  expect(screen.queryByText('Let it fill by itself')).toBeNull();
});

test('a dismissed banner does not come back, and the next one appears only on the next visit', async () => {
  const backend = createBackend();
  backend.world.recurring = [];
  backend.controls.setFault('SetPromptAsSeen', { hold: true });
  const { unmount, client, setFocused } = await renderPage(page, { backend, signedInAs: ADA });
  await user.press(await screen.findByText('Not Now'));
  expect(screen.queryByText('Let it fill by itself')).toBeNull();
  expect(screen.queryByText('Bring your savings together')).toBeNull();
  await setFocused(false);
  await act(async () => unmount());

  backend.controls.setFault('YieldboxScreen_Query', { hold: true });
  await renderPage(page, { client });
  expect(await screen.findByText('Bring your savings together')).toBeOnTheScreen();
  expect(screen.queryByText('Let it fill by itself')).toBeNull();
  backend.controls.release();
  await waitFor(() => expect(backend.findInvestor(ADA)!.seen).toEqual(['yieldbox-recurring-banner']));
});

test('a payment since the last visit is shown, although the page was cached', async () => {
  const backend = createBackend();
  const { unmount, client } = await renderPage(page, { backend, signedInAs: ADA });
  await screen.findByText('$2,149.36');
  expect(screen.getByText('$6.13')).toBeOnTheScreen();
  await act(async () => unmount());
  backend.passDays(20);
  await renderPage(page, { client });
  const balance = numberFormat.formatAsDollars(valueOf(backend.world, 'A2-yieldbox', 'cash'));
  expect(balance).not.toBe('$2,149.36');
  expect(await screen.findByText(balance)).toBeOnTheScreen();
  // The latest payment has changed, too.
  await waitFor(() => expect(screen.queryByText('$6.13')).toBeNull());
});
