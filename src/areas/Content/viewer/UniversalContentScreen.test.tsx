/*
 * Tests the content screen against a backend created anew by each call of open. That helper also
 * mounts a notifications query beside the screen, so a test can count how often it is fetched.
 * Tests that need to control the reading reports call holdReports before open, and the responses
 * then wait until release.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import { analyticsClient } from '../../../core/analytics/testServices';
import { useScreenFocus } from '../../../core/ports';
import { answer } from '../../../core/testing';
import { useHomeNotificationsQuery } from '../../../graphql/generated/operations';
import { useNavigation } from '../../../navigation/hooks';
import { openShareSheet } from '../../../platform/share';
import { films } from '../../../platform/testFilm';
import { renderPage } from '../../../sdui/testing/renderPage';
import { reducer as contentEngagement } from '../shared/engagement/engagementState';
import { UniversalContentScreen } from './UniversalContentScreen';

jest.mock('../../../platform/share');
// Jest moves this call above the imports, so the factory loads the test film itself instead of
// using an imported name.
jest.mock('../../../platform/Film', () => jest.requireActual('../../../platform/testFilm'));

useScreenFocus.fill(useNavigation);

/** Delays the responses to reading reports until `release`. */
const holdReports = (contentId: string) => {
  // The resolve function is needed outside the promise, so that the test decides when the response
  // arrives.
  const { promise, resolve } = Promise.withResolvers<object>();
  const calls = answer({ [`POST /content-engagement/${contentId}/seen`]: promise });
  // Reads the recorded calls at the time it is run, so it includes reports sent since. Other calls
  // give an empty array, which flatMap drops.
  const reports = () => calls.flatMap(({ call, body }) => (call.endsWith('/seen') ? [body] : []));
  return { reports, release: () => act(async () => resolve({ success: true })) };
};

/**
 * Renders nothing. It keeps the query in use while the page is open, so a refetch shows up as one
 * more 'HomeNotifications' call.
 */
const NotificationsQuery = () => {
  useHomeNotificationsQuery({ variables: {} });
  return null;
};

const open = async (universalContentId: string) => {
  const backend = createBackend();
  const Page = ({ navigation }: { navigation: never }) => (
    <>
      <NotificationsQuery />
      <UniversalContentScreen navigation={navigation} />
    </>
  );
  const page = await renderPage(Page, {
    backend,
    signedInAs: 'ada@example.com',
    params: { universalContentId, entryPoint: 'news_screen' },
    reducers: { contentEngagement },
  });
  // A function rather than a number, because the count has to be read again after later steps.
  const notifications = () => backend.controls.callsOf('HomeNotifications').length;
  return { ...page, backend, notifications };
};

test('the notifications are refetched after the reading report, and leaving reports the reading time', async () => {
  const { reports, release } = holdReports('why-fewer');
  const { notifications, unmount } = await open('why-fewer');
  expect(await screen.findByText('Why we hold fewer companies')).toBeOnTheScreen();
  // The report's response is still held, so this is the query's own first fetch.
  expect(notifications()).toBe(1);
  await release();
  await waitFor(() => expect(notifications()).toBe(2));
  await act(async () => unmount());
  // The first report, sent on opening, has no duration. The second comes from the unmount, and its
  // duration varies from run to run, so any number will do.
  await waitFor(() =>
    expect(reports()).toEqual([{ contentType: 'content' }, { contentType: 'content', duration: expect.any(Number) }]),
  );
});

test('an article opened over its video stays open while other responses arrive', async () => {
  const { release } = holdReports('market-week-11');
  const { notifications } = await open('market-week-11');
  const backButton = () => screen.queryByRole('button', { name: 'Back to Video' });
  expect(await screen.findByText('Read Full Article')).toBeOnTheScreen();
  expect(backButton()).toBeNull();
  await userEvent.press(screen.getByText('Read Full Article'));
  // Released only once the article is open, so that the refetch happens while it covers the video.
  await release();
  await waitFor(() => expect(notifications()).toBe(2));
  // The press needs the button to be there, which proves that the article has stayed open.
  await userEvent.press(backButton()!);
  expect(backButton()).toBeNull();
});

test('an article shown first opens soon after its video starts, and an unlock keeps it as it was', async () => {
  holdReports('small-starts');
  const { lock } = await open('small-starts');
  const backButton = () => screen.queryByRole('button', { name: 'Back to Video' });
  expect(await screen.findByText('Read Full Article')).toBeOnTheScreen();
  await act(async () => Object.values(films)[0]!.report());
  // The article must not open in the same moment as the film's report, but after a delay.
  expect(backButton()).toBeNull();
  // The timeout exceeds the default of one second to leave room for that delay.
  await waitFor(() => expect(backButton()).toBeOnTheScreen(), { timeout: 3000 });
  // The first lock and unlock must leave the article open. The second, after going back to the
  // video, must not open it again.
  await lock(true);
  await lock(false);
  await userEvent.press(backButton()!);
  await lock(true);
  await lock(false);
  expect(backButton()).toBeNull();
});

test.each([
  ['sharedAction', ['share-research', 'share_content--share', 'prompt-app-review']],
  ['dismissedAction', ['prompt-app-review']],
])('the result of the share sheet is tracked: %s', async (action, events) => {
  jest.mocked(openShareSheet).mockResolvedValue({ action });
  await open('why-fewer');
  // Drops the events tracked while the page opened, so that the list below starts with the press
  // on Share.
  analyticsClient.track.mockClear();
  await userEvent.press(await screen.findByRole('button', { name: 'Share' }));
  // The order counts too: a share gives three events, a dismissal just the last of them.
  await waitFor(() => expect(analyticsClient.track.mock.calls.map(([name]) => name)).toEqual(events));
  // The url is checked for a share. For a dismissal the expected object is empty and matches any
  // properties.
  expect(analyticsClient.track.mock.calls[0]![1]).toMatchObject(
    action === 'sharedAction' ? { url: 'https://velor.example/stories/why-fewer' } : {},
  );
});

test('missing content can be requested again', async () => {
  const { backend } = await open('gone');
  await userEvent.press(await screen.findByRole('button', { name: 'Continue' }));
  // The first call came from opening the page, the second from the button.
  await waitFor(() => expect(backend.controls.callsOf('Content')).toHaveLength(2));
});
