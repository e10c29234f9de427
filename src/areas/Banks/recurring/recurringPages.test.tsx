import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { type Backend, createBackend } from '../../../../service/backend';
import { showAlert } from '../../../platform/alert';
import { renderPage } from '../../../sdui/testing/renderPage';
import { reducer as levelfills } from '../levelfills/levelfillsState';
import { reducer as automaticDeposits } from '../shared/automaticDepositsState';
import { formatTransferDate } from './formatTransferDate';
import { RecurringInvestmentEditDetails } from './RecurringInvestmentEditDetails';

jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('../../../platform/randomId', () => ({ randomId: () => 'id' }));
let mockFlags: string[] = [];
jest.mock('../../../core/flags/reads', () => ({
  ...jest.requireActual('../../../core/flags/reads'),
  useFeatureFlag: (key: string) => mockFlags.includes(key),
}));

let backend: Backend;
beforeEach(() => {
  backend = createBackend();
});

const draw = (recurringTransferId = 'rec-A2') =>
  renderPage(<RecurringInvestmentEditDetails recurringTransferId={recurringTransferId} showBackButton />, {
    backend,
    reducers: { automaticDeposits, levelfills },
  });

const press = async (name: string) => userEvent.press(await screen.findByText(name));
const transfer = () => backend.world.recurring.find(({ id }) => id === 'rec-A2')!;

test('a skip whose answer is lost is told as failed, and the page shows what holds', async () => {
  mockFlags = ['enable-edit-recurring', 'manage-recurring-deposits'];
  const before = transfer().nextRun;
  await draw();
  backend.controls.setFault('UpdateRecurringTransfer', { carriedOut: true, html: 502, times: 1 });
  await press('Manage');
  const offered = (await screen.findByText(/^Skip upcoming transfer on/)).props.children;
  await press('Skip');
  await waitFor(() => expect(jest.mocked(showAlert).mock.calls.map(([title]) => title)).toEqual(['Update Error']));
  expect(transfer().nextRun).toBeGreaterThan(before);
  await waitFor(() => expect(screen.getByText(/^Skip upcoming transfer on/).props.children).not.toBe(offered));
  await press('Pause');
  expect(await screen.findByText('This investment is paused.')).toBeOnTheScreen();
  expect(screen.getByText('Your transfer has been paused')).toBeOnTheScreen();
});

test('a Levelfill is changed where its balance is known', async () => {
  mockFlags = ['enable-edit-recurring'];
  Object.assign(transfer(), { levelfill: { min: 0, max: 9000 } });
  const { opened, store } = await draw();
  await press('Edit');
  await waitFor(() => expect(opened).toEqual(['Levelfills/Loading']));
  await waitFor(() => expect(store.getState().levelfills.idealCashBalance).toBe(9000));
});

test.each([
  ['of an unknown transfer', 'nothing', () => {}],
  [
    'that could not be loaded',
    'rec-A2',
    () => backend.controls.setFault('coreRecurringTransfer', { errors: [{ message: 'No', code: 'NOT_FOUND' }] }),
  ],
])('the page %s says so and can be left', async (_, id, prepare) => {
  prepare();
  await draw(id);
  expect(screen.getByLabelText('Back')).toBeOnTheScreen();
  expect(await screen.findByText(/^Apologies/)).toBeOnTheScreen();
});

test.each([
  ['September 15, 2024', 'Sep 15, 2024'],
  ['May 3, 2025', 'May 3, 2025'],
  ['Not run yet', 'Not run yet'],
  ['Every other Monday', 'Every other Monday'],
  ['', ''],
])('"%s" is shown as "%s"', (value, shown) => expect(formatTransferDate(value)).toBe(shown));
