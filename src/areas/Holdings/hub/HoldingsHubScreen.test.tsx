/*
 * Drives the complete hub screen against a test backend whose answers can be made to fail. The
 * tests cover sorting, filter, search, the lock, and the difference between a failed first load
 * and a failed refresh. Most checks wait, because the list is rendered from a deferred copy of the
 * choices.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import { renderPage } from '../../../sdui/testing/renderPage';
import { HoldingsHubScreen } from './HoldingsHubScreen';

const failure = { errors: [{ message: 'no' }] };

const open = (backend = createBackend()) => renderPage(HoldingsHubScreen, { backend, signedInAs: 'max@example.com' });

/**
 * Tickers are recognised as exactly three capitals. The lookahead excludes the column title YTD,
 * which has the same shape. The results come in the order of the tree, so the first three are the
 * top of the list.
 */
const tickers = () => screen.getAllByText(/^(?!YTD)[A-Z]{3}$/).map(({ children }) => children[0]);
const press = (name: string | RegExp) => userEvent.press(screen.getByRole('button', { name }));

test('a second press on a column reverses the order, another column keeps the direction; a row opens its holding', async () => {
  const { opened, openedWith } = await open();
  await screen.findByText('NWL');
  await waitFor(() => expect(tickers().slice(0, 3)).toEqual(['ORB', 'NWL', 'HVN']));
  // The name of the button includes the current direction, so this press also proves that the list
  // starts with the day column ascending, which means best first.
  await press('1 Day, ascending');
  await waitFor(() => expect(tickers().slice(0, 3)).toEqual(['HVN', 'NWL', 'ORB']));
  // The day column was descending after its second press, and the new column takes that over: ORB,
  // NWL, HVN is Z to A.
  await press('Holding');
  await waitFor(() => expect(tickers().slice(0, 3)).toEqual(['ORB', 'NWL', 'HVN']));
  expect(screen.getByRole('button', { name: 'Holding, descending' })).toBeOnTheScreen();
  await userEvent.press(screen.getByText('NWL'));
  expect([opened, openedWith]).toEqual([['Holding'], [{ holdingInfoId: 'corestone:NWL' }]]);
});

test('all holdings are sorted from A to Z and have a disclaimer; filter and search survive the lock', async () => {
  const { lock } = await open();
  await screen.findByText('NWL');
  await press('Your Holdings, filter');
  // Switching to all holdings also resets the sort to the ticker from A to Z, which the last line
  // of this test checks after the lock.
  await fireEvent(screen.getByRole('switch', { name: 'Show All Velor Holdings' }), 'valueChange', true);
  await userEvent.press(screen.getByText('Close'));
  await userEvent.type(screen.getByPlaceholderText('Find a specific holding...'), 'NW');
  await waitFor(() => expect(screen.queryByText('ORB')).toBeNull());
  expect(screen.getAllByText('NWL')).toHaveLength(2);
  expect(screen.getByText('Disclaimer')).toBeOnTheScreen();

  await lock(true);
  await lock(false);
  expect(screen.getByDisplayValue('NW')).toBeOnTheScreen();
  expect(await screen.findAllByText('NWL')).toHaveLength(2);
  expect(screen.queryByText('ORB')).toBeNull();
  expect(screen.getByRole('button', { name: 'Holding, ascending' })).toBeOnTheScreen();
});

test('a failed first load shows an error and can be retried; a failed refresh keeps the list', async () => {
  const backend = createBackend();
  // The fault is set before the screen opens, so there is no earlier result to fall back on.
  backend.controls.setFault('HoldingsHub', failure);
  const { setFocused } = await open(backend);
  await screen.findByText('Apologies, there was an error loading the requested data.');
  expect(screen.getByText('1 Month')).toBeOnTheScreen();
  backend.controls.release();
  await press('Try Again');
  await screen.findByText('NWL');

  backend.controls.setFault('HoldingsHub', failure);
  const before = backend.controls.callsOf('HoldingsHub').length;
  // Losing and regaining focus triggers the refresh. The test waits for the additional call before
  // it looks at the list, which would otherwise be there simply because nothing had been requested
  // yet.
  await setFocused(false);
  await setFocused(true);
  await waitFor(() => expect(backend.controls.callsOf('HoldingsHub')).toHaveLength(before + 1));
  expect(screen.getByText('NWL')).toBeOnTheScreen();
  expect(screen.queryByText(/Apologies/)).toBeNull();
});
