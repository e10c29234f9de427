import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../../service/backend';
import { analyticsClient } from '../../../../core/analytics/testServices';
import { hideOldBalances } from '../../../../core/graphql/balances';
import { refreshMoney } from '../../../../core/graphql/refreshMoney';
import { createTestClient } from '../../../../core/graphql/testing';
import type { RecentActivityFragment } from '../../../../graphql/generated/operations';
import { showAlert } from '../../../../platform/alert';
import { renderPage } from '../../../../sdui/testing/renderPage';
import { RecentActivityRow } from './RecentActivityRow';
import { RecentActivitySection } from './RecentActivitySection';

jest.mock('../../../../platform/alert', () => ({ showAlert: jest.fn() }));

const renderWithBackend = (element: React.ReactElement, backend = createBackend()) =>
  renderPage(element, { client: createTestClient({ backend }) });

const trackedEvents = () => analyticsClient.track.mock.calls.map(([name]) => name);

const accountId = 'A1';
const shown = { accountId, showBackButton: true, showFooter: true };

test.each([
  ['Recurring', ['Transaction/UpcomingTransfer', { accountId, recurringTransferId: 'r1' }]],
  ['Transfer', ['Transaction/DetailV2', { ...shown, movementId: 'r1' }]],
  ['SystemIntent', ['Transaction/DetailV2', { ...shown, movementId: 'r1', systemIntentId: 'r1' }]],
  ['Rollover', ['RetirementRolloverReceipt', { accountId, userRolloverId: 'r1' }]],
  ['ReWeight', ['ReweightReceipt', { accountId, systemIntentId: 'r1' }]],
  ['Horoscope', undefined],
])('a row of the type %s opens its details', async (rowType, page) => {
  const tag = { text: 'Issue', icon: null };
  const item = { rowId: 'r1', rowType, accountId: 'other', header: 'A deposit', subheader: '', tag };
  const { opened, openedWith } = await renderWithBackend(
    <RecentActivityRow accountId={accountId} item={item as unknown as RecentActivityFragment} />,
  );
  await userEvent.press(screen.getByText('A deposit'));
  expect([...opened, ...openedWith]).toEqual(page ?? []);
  expect(jest.mocked(showAlert).mock.calls).toEqual(page ? [] : [['Please update your app to see this activity']]);
  await waitFor(() => expect(trackedEvents()).toContain('clicked-transaction'));
});

test('several transfers expand into a list with a link to all activity', async () => {
  const { opened } = await renderWithBackend(<RecentActivitySection accountId="A2" />);
  const header = await screen.findByRole('button', { name: /^1 recent transaction/ });
  expect(screen.queryByText('View All')).toBeNull();
  await userEvent.press(header);
  expect(screen.getAllByText(/^(Pending|Upcoming)$/)).toHaveLength(2);
  await userEvent.press(screen.getByText('View All'));
  expect(opened).toEqual(['ActivityCenter']);
  await userEvent.press(header);
  await waitFor(() => expect(trackedEvents()).toContain('clicked-recent-activity-view-all'));
  expect(trackedEvents().filter((name) => name === 'clicked-recent-activity-accordion')).toHaveLength(1);
});

test('a single transfer opens directly; without transfers there is no box', async () => {
  const backend = createBackend();
  const { opened } = await renderWithBackend(<RecentActivitySection accountId="A1" />, backend);
  await userEvent.press(await screen.findByText('View'));
  expect(opened).toHaveLength(1);

  await renderWithBackend(<RecentActivitySection accountId="A3" />, backend);
  await waitFor(() => expect(backend.controls.callsOf('RecentActivity')).toHaveLength(2));
  expect(screen.queryByText('View')).toBeNull();
});

test('old transfers are hidden after money has moved, until the refresh has ended', async () => {
  const backend = createBackend();
  await renderPage(<RecentActivitySection accountId="A1" />, { backend });
  const view = await screen.findByText('View');
  await act(async () => hideOldBalances());
  expect(view).not.toBeVisible();
  await act(refreshMoney);
  expect(view).toBeVisible();
});
