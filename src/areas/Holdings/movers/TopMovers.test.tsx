/*
 * Tests the movers card against a test backend: its help, its navigation, its behaviour when
 * requests fail, and its reaction to newer data from the hub. The queries are refetched by name
 * through the client, so the component stays mounted throughout.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import { analyticsClient } from '../../../core/analytics/testServices';
import { renderPage } from '../../../sdui/testing/renderPage';
import { TopMovers } from './TopMovers';

const failure = { errors: [{ message: 'no' }] };

const open = (backend = createBackend()) =>
  renderPage(<TopMovers withBottomDivider />, { backend, signedInAs: 'max@example.com' });

/**
 * Simulates the end of a swipe on the last scroll view in the tree. The offset has to equal the
 * width of one card, so that the second card, with the losers, becomes the visible one.
 */
const showLosers = async () => {
  const strip = screen.root!.queryAll(({ type }) => type === 'RCTScrollView').at(-1);
  await fireEvent(strip!, 'momentumScrollEnd', { nativeEvent: { contentOffset: { x: 750, y: 0 } } });
};

test('the help explains the visible card; a mover opens its page, and the button opens all holdings', async () => {
  const { opened, openedWith } = await open();
  await userEvent.press(await screen.findByRole('button', { name: 'About these holdings' }));
  await screen.findByText(/did best/);
  await userEvent.press(screen.getByText('Close'));
  await showLosers();
  await userEvent.press(screen.getByRole('button', { name: 'About these holdings' }));
  await screen.findByText(/did worst/);
  // Other events may be tracked as well, so only the opening of the help is counted: once for each
  // of the two cards.
  const opens = analyticsClient.track.mock.calls.filter(([name]) => name === 'cockpit__top-movers__info-drawer__open');
  expect(opens).toHaveLength(2);
  await userEvent.press(screen.getByText('Close'));

  // The name may appear more than once, in which case getByText would throw.
  await userEvent.press(screen.getAllByText('Orbis Health')[0]!);
  await userEvent.press(screen.getByText('View All Holdings'));
  expect(opened).toEqual(['Holding', 'HoldingsHub']);
  expect(openedWith[0]).toEqual({ holdingInfoId: 'corestone:ORB' });
});

test('a failed first load shows no movers; a failed refresh keeps them', async () => {
  const backend = createBackend();
  backend.controls.setFault('TopMovers', failure);
  const { client } = await open(backend);
  await waitFor(() => expect(screen.queryByText('Your Holdings')).toBeNull());
  backend.controls.release();
  // A refetch may reject while the fault is set. The rejection is swallowed, because the test is
  // about what remains on the screen.
  const refetch = () => act(() => client.refetchQueries({ include: ['TopMovers'] }).catch(() => []));
  await refetch();
  await screen.findByText('Top Movers');
  // The same fault as before, but now there are movers on the screen that have to survive it.
  backend.controls.setFault('TopMovers', failure);
  await refetch();
  expect(screen.getByText('Top Movers')).toBeOnTheScreen();
});

test('the movers are refetched when the hub has loaded a newer day', async () => {
  const backend = createBackend();
  const { client } = await open(backend);
  await screen.findByText('Top Movers');
  const before = backend.controls.callsOf('TopMovers').length;
  backend.passDays(1);
  // Only the hub's query is refetched here, so the additional TopMovers call has to come from the
  // component noticing the newer day.
  await act(() => client.refetchQueries({ include: ['HoldingsHub'] }));
  await waitFor(() => expect(backend.controls.callsOf('TopMovers')).toHaveLength(before + 1));
});
