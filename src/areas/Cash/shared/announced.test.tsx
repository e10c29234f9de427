/*
 * Tests the drawers and schemas behind the Yieldbox announcements. The rebalance drawer gets its
 * props through the real backend content and schema, so a mismatch between the two fails here. The
 * summary drawer is rendered without a summary and has to fetch it, survive a failure and lead to
 * a payment receipt and back. The last test checks how much the summary schema tolerates.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import { rebalance } from '../../../../service/content/yieldboxAnnouncements';
import { startSession } from '../../../core/session';
import { getRouteNames } from '../../../navigation/routeNames';
import { renderPage } from '../../../sdui/testing/renderPage';
import { MonthlySummaryDrawer } from './monthlySummary/MonthlySummaryDrawer';
import { yieldboxMonthlySummaryOptionalSchema } from './monthlySummary/schema';
import { yieldboxRebalanceSchema } from './rebalance/schema';
import { YieldboxRebalanceDrawer } from './rebalance/YieldboxRebalanceDrawer';

const ADA = 'ada+yieldbox@example.com';
const user = userEvent.setup();
/**
 * Props that both drawers need to be visible.
 */
const controls = { show: true, onDismiss: jest.fn() };

beforeEach(() => {
  startSession();
  // Makes the cash route known, as the drawer under test is expected to open it.
  getRouteNames.fill(() => new Set(['Strategy/CashV2']));
});

test('the rebalance drawer opens the cash of the account that it is about', async () => {
  const backend = createBackend();
  const props = rebalance(backend.contextFor(backend.findInvestor(ADA)));
  // parse throws on props that don't fit, so the test stops here if the backend's content and the
  // schema disagree.
  const parsed = yieldboxRebalanceSchema.parse(props);
  const { opened, openedWith } = await renderPage(<YieldboxRebalanceDrawer {...controls} {...parsed} />, {
    backend,
    signedInAs: ADA,
  });
  await user.press(screen.getByText('See Your Yieldbox'));
  // The route alone would not be enough: the next check makes sure that the drawer also passes the
  // account of the announcement.
  expect(opened).toEqual(['Strategy/CashV2']);
  expect(openedWith).toEqual([{ accountId: 'A1-yieldbox' }]);
  // The same props with just beforeText set to null must be refused, which shows that this text is
  // required.
  expect(yieldboxRebalanceSchema.safeParse({ ...props, beforeText: null }).success).toBe(false);
});

test('a summary that the announcement lacks is fetched, and can be retried after a failure', async () => {
  const backend = createBackend();
  // Only the first call fails, so the press on Try Again below gets a real answer.
  backend.controls.setFault('featureAnnouncement', { errors: [{ message: 'Not now' }], times: 1 });
  await renderPage(<MonthlySummaryDrawer {...controls} />, { backend, signedInAs: ADA });
  await user.press(await screen.findByText('Try Again'));
  await user.press(await screen.findByText('View Breakdown'));
  expect(screen.getByText('Earnings')).toBeOnTheScreen();
  // Several payments carry this label, so the first one is taken; its receipt must show the
  // matching amount.
  await user.press(screen.getAllByText('Yieldbox dividend')[0]!);
  expect(await screen.findByText('$3,713.35 dividend')).toBeOnTheScreen();
  // Going back has to return to the breakdown and not close the drawer.
  await user.press(screen.getByRole('button', { name: 'Back' }));
  expect(screen.getByText('Earnings')).toBeOnTheScreen();
  // One call that failed and one retry.
  await waitFor(() => expect(backend.controls.callsOf('featureAnnouncement')).toHaveLength(2));
});

// Missing fields are fine, since the drawer can fetch what is lacking, but a field that is present
// must have the right type.
test('an announcement may hold an incomplete summary, but no values of a wrong type', () => {
  const isValid = (props: object) => yieldboxMonthlySummaryOptionalSchema.safeParse(props).success;
  // An empty object passes, and so does an earning that has nothing but an id.
  expect([{}, { accounts: [{ earnings: [{ id: 'p1' }] }] }].map(isValid)).toEqual([true, true]);
  // A number as title and a payment type outside the accepted ones are both refused.
  expect([{ title: 3 }, { accounts: [{ earnings: [{ paymentType: 'gift' }] }] }].map(isValid)).toEqual([false, false]);
});
