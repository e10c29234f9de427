/*
 * Exercises the Inbox against a fake backend, and the notification cards on their own. The Inbox
 * tests count requests, move the clock and inject faults to check refetching, default filters and
 * recovery. The others check that a takeover hides the cards and that incomplete or unknown
 * payloads leave their neighbours working.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import { ada } from '../../../core/analytics/testing';
import { answer } from '../../../core/testing';
import { useActiveNavigationRoutes, useIsFocused } from '../../../design/ports';
import { renderPage } from '../../../sdui/testing/renderPage';
import { globalIsShowingTakeover } from '../../Announcements/shared/contentOnHome';
import { CardOfNotification } from './cards/CardOfNotification';
import { ContentCarousel } from './ContentCarousel';
import { InboxScreen } from './InboxScreen';

// The Inbox reads focus and active routes through these ports, so they are filled before any test
// renders.
useIsFocused.fill(() => true);
useActiveNavigationRoutes.fill(() => []);

/**
 * Renders the Inbox for a signed-in user. Without an argument, firstInvestedAt is undefined, which
 * makes All the default filter.
 */
const open = async (firstInvestedAt?: string) => {
  const backend = createBackend();
  const page = await renderPage(<InboxScreen />, {
    backend,
    signedInAs: 'ada@example.com',
    user: { ...ada, firstInvestedAt },
  });
  // Request counts in the fixed order notifications, questions, updates, so [1, 1, 1] means that
  // each was fetched once.
  const calls = () =>
    ['HomeNotifications', 'AskVelorFeed', 'PortfolioUpdates'].map((name) => backend.controls.callsOf(name).length);
  return { ...page, backend, calls };
};

test('the Inbox refetches on a return after more than five minutes, and keeps its content if that fails', async () => {
  const { setFocused, calls, backend } = await open();
  expect(await screen.findByText('The week in the markets')).toBeOnTheScreen();
  // The start time is read before Date.now is mocked, so it is the real time at which the content
  // was already on screen.
  const start = Date.now();
  const now = jest.spyOn(Date, 'now');
  // Minutes count from the start, not from the previous return. The second return is at minute
  // six, only two after the first, so it also shows that a short absence does not restart the
  // wait.
  const returnAfter = async (minutes: number) => {
    now.mockReturnValue(start + minutes * 60_000);
    await setFocused(false);
    await setFocused(true);
  };
  await returnAfter(4);
  expect(calls()).toEqual([1, 1, 1]);
  // Only the updates fail on the refetch. Their count still rises to two, and the text found
  // earlier has to remain.
  backend.controls.setFault('PortfolioUpdates', { errors: [{ message: 'No' }] });
  await returnAfter(6);
  await waitFor(() => expect(calls()).toEqual([2, 2, 2]));
  expect(screen.getByText('The week in the markets')).toBeOnTheScreen();
  now.mockRestore();
});

// Each row gives the investment date, the pill that must be checked and the strategy key that the
// first request must carry.
test.each([
  ['2025-01-02', 'My Portfolio', 'portfolio'],
  [undefined, 'All', ''],
])('the default filter fits the investor, and filters stay after a failure: invested %s', async (since, name, key) => {
  const { backend } = await open(since);
  expect(await screen.findByRole('radio', { name })).toBeChecked();
  expect(backend.controls.callsOf('PortfolioUpdates')[0]!.input).toEqual({
    lookBackPeriod: 'THIRTY_DAYS',
    strategyKey: key,
  });
  backend.controls.setFault('PortfolioUpdates', { errors: [{ message: 'No' }] });
  // Choosing another strategy changes the query variables, so the request runs into the fault. The
  // pill must survive although this answer brings no strategies.
  await userEvent.press(screen.getByRole('radio', { name: 'Corestone' }));
  expect(await screen.findByText('Sorry, there was an error fetching this information.')).toBeOnTheScreen();
  expect(screen.getByRole('radio', { name: 'Corestone' })).toBeChecked();

  backend.controls.release();
  // The fault is lifted before the retry, so the error message has to disappear.
  await userEvent.press(screen.getByRole('button', { name: 'Try Again' }));
  await waitFor(() => expect(screen.queryByText(/there was an error/)).toBeNull());
});

test('the cards are hidden during a takeover', async () => {
  globalIsShowingTakeover.set(true);
  const { toJSON } = await renderPage(<ContentCarousel />, { signedInAs: 'ada@example.com' });
  // Lets pending promises settle first. Otherwise an empty result could merely mean that nothing
  // had loaded yet.
  await act(async () => {});
  expect(toJSON()).toBeNull();
  // Besides revealing the strip, this resets a value shared by the whole module, so the takeover
  // does not leak into later tests.
  await act(async () => globalIsShowingTakeover.set(false));
  expect(toJSON()).not.toBeNull();
});

/**
 * The extra fields are spread last, so they can replace a default such as the id 'n1'.
 */
const card = (payload: object, fields: object = {}) => ({
  notificationId: 'n1',
  action: null,
  organizationIdentifier: null,
  payload,
  ...fields,
});

test('a card without data does not break the others, and an answered card opens its question', async () => {
  const calls = answer({
    'POST /ask-velor/q1/seen': { success: true },
    'POST /content-engagement/q1/seen': { success: true },
    'POST /error': { success: true },
  });
  // Three known kinds with null data, one kind without a card, and one complete card. Only the
  // last has the id 'q1', which the answered seen routes expect.
  const notifications = [
    card({ __typename: 'ContentNotificationPayload', content: null }),
    card({ __typename: 'TerminalNotificationPayload', terminalCard: null }),
    card({ __typename: 'MivoAnsweredNotificationPayload', mivoAnswered: null }),
    card({ __typename: 'NewKind' }),
    card(
      { __typename: 'MivoAnsweredNotificationPayload', mivoAnswered: { question: 'Why?' } },
      { notificationId: 'q1' },
    ),
  ];
  const { pushed } = await renderPage(
    <>
      {notifications.map((item, index) => (
        <CardOfNotification key={index} item={item as never} />
      ))}
    </>,
  );
  await userEvent.press(await screen.findByText('Why?'));
  // The organization is null on this card, so its label falls back to the default name.
  expect(screen.getByText('Ask Velor')).toBeOnTheScreen();
  expect(pushed).toEqual(['Content/MivoQuestionViewer']);
  // The press handler does not await the seen requests, so they may finish after the press
  // resolves.
  await waitFor(() => expect(calls.filter(({ call }) => call.endsWith('/seen'))).toHaveLength(3));
  // The unknown kind must not fail silently: its type name has to appear in a request body.
  expect(calls.some(({ body }) => JSON.stringify(body).includes('Notification type is NewKind'))).toBe(true);
});
