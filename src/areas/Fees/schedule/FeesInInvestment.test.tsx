/*
 * Tests the fee pages, lines and drawers through what they show on screen, with a backend whose
 * data and faults each page test sets up itself. The first test mounts one page three times with
 * the same client, so that answers cached by one mount are there for the next. The other tests
 * share no client.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import { analyticsClient } from '../../../core/analytics/testServices';
import { createTestClient } from '../../../core/graphql/testing';
import type { Params } from '../../../core/navigation/types';
import { renderPage } from '../../../sdui/testing/renderPage';
import { PlatformFeesSummaryScreen } from '../platform/PlatformFeesSummaryScreen';
import { StreategyExpensesDrawer } from './card/StreategyExpensesDrawer';
import FeesInInvestment from './FeesInInvestment';
import { FeeSummaryRow } from './FeeSummarySection';

const onBack = jest.fn();
// The mock is shared, so calls from an earlier test or table row would otherwise add to the count
// of exactly one that is expected below.
beforeEach(() => onBack.mockClear());

const signedInAs = 'faye@example.com';

test('the fees stay on screen when a refresh fails, and change when one succeeds', async () => {
  const backend = createBackend();
  const client = createTestClient({ backend, signedInAs });
  const show = () => renderPage(<FeesInInvestment accountId="F1" />, { client });
  const first = await show();
  await screen.findAllByText('0.50%');
  await first.unmount();

  backend.controls.setFault('feesScheduleScreen', { errors: [{ message: 'away' }] });
  const second = await show();
  // `getAllByText` doesn't wait, so the fee has to be on screen already, from the cache.
  expect(screen.getAllByText('0.50%')).not.toHaveLength(0);
  // One call per mount. The second call shows that the page asked again despite its cache, and so
  // did meet the fault.
  await waitFor(() => expect(backend.controls.callsOf('feesScheduleScreen')).toHaveLength(2));
  expect(await screen.findByText('Make a Deposit')).toBeOnTheScreen();
  await second.unmount();

  backend.controls.release();
  const deposit = backend.world.movements.find(({ accountId, kind }) => accountId === 'F1' && kind === 'deposit')!;
  // The larger deposit moves the account from 0.50% to 0.40%. The backend's own data is changed,
  // so the page can learn of it only through a new request.
  deposit.amount += 1000;
  await show();
  // Waits, because the cached 0.50% may be shown until the new answer arrives.
  expect(await screen.findAllByText('0.40%')).not.toHaveLength(0);
});

// The first case fails by a fault. The second sets none and signs in as a user whose answer
// contains no fees, which has to lead to the same error page.
test.each([
  ['fails', signedInAs, { errors: [{ message: 'away' }] }],
  ['is empty', 'nia@example.com', undefined],
])('a response that %s leads to an error page with the same back action', async (_, email, fault) => {
  const backend = createBackend();
  if (fault) backend.controls.setFault('feesScheduleScreen', fault);
  await renderPage(<FeesInInvestment onBack={onBack} />, { backend, signedInAs: email });
  await screen.findByText('Looks like something went wrong.');
  await userEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(onBack).toHaveBeenCalledTimes(1);
});

test('the advisory fee of an investment is listed by strategy, or an error page says that it is missing', async () => {
  const show = (params: Params) =>
    renderPage(PlatformFeesSummaryScreen, { params, backend: createBackend(), signedInAs });
  // The only destination holds 1000 of 1000, hence the share of 100.0%.
  const rendered = await show({ accountId: 'F2', destinations: [{ strategyKey: 'uplands', amount: 1000 }] });
  expect(await screen.findByText('100.0% of Total')).toBeOnTheScreen();
  expect(screen.getByText('was 0.60%, now 0.30%')).toBeOnTheScreen();
  await rendered.unmount();
  await show({});
  expect(await screen.findByText('Looks like something went wrong.')).toBeOnTheScreen();
});

/**
 * The first argument of a tracking call is the name of the event.
 */
const countEvents = (name: string) => analyticsClient.track.mock.calls.filter(([event]) => event === name).length;

test('a former value is struck through only if it differs, and a drawer reports opening and closing once', async () => {
  const infoDrawer = { title: 'Strategy Expenses', disclaimer: 'Costs', closeButtonLabel: 'Close' };
  await renderPage(
    <>
      <FeeSummaryRow title="Same" value="1%" originalValue="1%" />
      <FeeSummaryRow title="Lower" value="2%" originalValue="3%" infoDrawer={infoDrawer} />
    </>,
  );
  // Equal values print just `1%`. Different ones are joined into one text that names both, so the
  // former value isn't conveyed by the line through it alone.
  expect(screen.getAllByText(/%/).map(({ children }) => children[0])).toEqual(['1%', 'was 3%, now 2%']);
  const info = screen.getByRole('button', { name: 'About Lower' });
  await userEvent.press(info);
  const close = await screen.findByText('Close');
  await userEvent.press(close);
  // Pressed a second time on purpose: closing a drawer that is already closed must not send
  // another event.
  await userEvent.press(close);
  expect([countEvents('tapped-strategy-expenses-tooltip'), countEvents('tapped-strategy-expenses-close')]).toEqual([
    1, 1,
  ]);
});

test('only nine lines get a footnote, and a gross total without its reimbursement is hidden', async () => {
  // All ten lines bring a disclaimer, so only the limit can hold one back. Counting from 0, `Note
  // 8` belongs to the ninth line and `Note 9` to the tenth.
  const breakdown = Array.from({ length: 10 }, (_, index) => ({
    __typename: 'StrategyExpensesLineItem' as const,
    label: `Line ${index}`,
    value: '1%',
    disclaimer: `Note ${index}`,
  }));
  const gross = { __typename: 'StrategyExpensesLineItem' as const, label: 'Gross', value: '10%' };
  await renderPage(
    <StreategyExpensesDrawer
      show
      onDismiss={onBack}
      strategyName="Farwater"
      strategyExpenses={{
        __typename: 'StrategyExpensesBreakdown',
        totalLabel: 'Expenses',
        totalValue: '10%',
        breakdown,
        grossTotal: gross,
        reimbursement: null,
      }}
    />,
  );
  // The tenth line itself must stay and lose no more than its footnote.
  expect(screen.getByText('Line 9')).toBeOnTheScreen();
  expect(screen.getByText('Note 8')).toBeOnTheScreen();
  expect([screen.queryByText('Note 9'), screen.queryByText('Gross')]).toEqual([null, null]);
});
