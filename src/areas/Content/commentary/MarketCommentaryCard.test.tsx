import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import { renderPage } from '../../../sdui/testing/renderPage';
import { MarketCommentaryCard } from './MarketCommentaryCard';

const open = async (hours: number) => {
  const backend = createBackend();
  backend.passHours(hours);
  const page = await renderPage(<MarketCommentaryCard />, { backend, signedInAs: 'max@example.com' });
  return { ...page, backend };
};

test('a refetch shows the new commentary, and a failed refetch keeps it', async () => {
  const { backend, client } = await open(0);
  expect(await screen.findByText('Today’s commentary is being written.')).toBeOnTheScreen();
  const refetch = () =>
    act(async () => {
      await client.refetchQueries({ include: 'active' }).catch(() => {});
    });
  backend.passHours(3);
  await refetch();
  expect(await screen.findByText(/^The whole market/)).toBeOnTheScreen();
  backend.controls.setFault('DailyMarketSummary', { errors: [{ message: 'No' }] });
  await refetch();
  expect(screen.getByText(/^The whole market/)).toBeOnTheScreen();
});

test('the info drawer switches the daily notification', async () => {
  const { backend } = await open(3);
  await userEvent.press(await screen.findByRole('button', { name: 'About Today at Velor' }));
  expect(await screen.findByText('Get Daily Notifications')).toBeOnTheScreen();
  await fireEvent(screen.getByRole('switch'), 'valueChange', false);
  await waitFor(() => expect(backend.findInvestor('max@example.com')!.notifications.DAILY_SUMMARY).toBe(false));
});
