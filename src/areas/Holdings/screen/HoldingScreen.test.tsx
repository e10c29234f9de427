/*
 * Renders the holding page against a simulated backend and checks what an investor sees, which
 * pages open and which events are tracked. Each test starts with open, which builds the page for
 * one holding, investor and account. Tests that need faults, held answers, a later day or the list
 * of calls create the backend themselves and pass it in. Content is awaited before anything is
 * checked for absence, since on a page that is still loading such a check would pass without
 * proving anything.
 */
import { act, fireEvent, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { createBackend } from '../../../../service/backend';
import { setGeneralAccountId } from '../../../core/accounts/currentState';
import { analyticsClient } from '../../../core/analytics/testServices';
import { getRouteNames } from '../../../navigation/routeNames';
import { renderPage } from '../../../sdui/testing/renderPage';
import { HoldingScreen } from './HoldingScreen';

// Runs once as the module loads, before a page is rendered, so all tests share these three routes.
getRouteNames.fill(() => new Set(['Holding', 'Strategy', 'Content/UniversalContent']));

const failure = { errors: [{ message: 'no' }] };

/**
 * The defaults are evaluated per call, so each page gets a fresh backend unless the test passes
 * its own.
 */
const open = async (
  holdingInfoId: string,
  { backend = createBackend(), accountId = 'A1', signedInAs = 'ada@example.com' } = {},
) => {
  const page = await renderPage(
    ({ navigation }) => (
      <GestureHandlerRootView>
        <HoldingScreen navigation={navigation} />
      </GestureHandlerRootView>
    ),
    { backend, signedInAs, params: { holdingInfoId } },
  );
  // The account is set after the first render, inside act so that the resulting updates are
  // applied before the test goes on. An empty accountId skips this and leaves the store without
  // one.
  if (accountId) await act(async () => page.store.dispatch(setGeneralAccountId(accountId)));
  return page;
};

/**
 * Lists the properties of each matching event in the order sent. Comparing the result with a list
 * of one entry therefore also proves that the event was sent once.
 */
const eventsNamed = (wanted: string) =>
  analyticsClient.track.mock.calls.filter(([name]) => name === wanted).map(([, properties]) => properties);

/** Waits for each text. Without a size, as here, the list renders its first ten sections only. */
const expectTexts = async (...texts: (string | RegExp)[]) => {
  // findAllByText accepts several matches, where findByText would throw, and rejects if none
  // appears in time.
  for (const text of texts) expect((await screen.findAllByText(text)).length).toBeGreaterThan(0);
};

/** Components have no size in tests until a layout event sets one. */
const triggerLayout = async () => {
  // Stands in for the method of a native event, so that a layout handler that calls it doesn't
  // throw.
  const persist = () => {};
  // The components are collected once, before the first event. Those that mount in response to a
  // layout get no event from this call.
  for (const frame of screen.container.queryAll(({ props }) => Boolean(props.onLayout))) {
    await fireEvent(frame, 'layout', {
      persist,
      nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 700 } },
    });
  }
};

test('a share shows figures, news and research, and links to other holdings of its strategy', async () => {
  const { openedWith } = await open('corestone:ORB');
  await expectTexts('$194.30', 'Your part', 'Recent research', 'See all (4)');
  // Gives the list and the news strip a size before the news card is looked up.
  await triggerLayout();
  await userEvent.press(await screen.findByText('A new chief from within the company'));
  expect(eventsNamed('holdingNews.view')).toEqual([expect.objectContaining({ holdingNewsId: '/news/ORB/2' })]);
  // The other holdings don't include the page's own.
  expect(screen.queryByText('31.39%')).toBeOnTheScreen();
  // The one match is the page's own; a second would mean that the holding is listed among the
  // others.
  expect(screen.getAllByText('ORB')).toHaveLength(1);
  await userEvent.press(screen.getByText('See all (4)'));
  // toMatchObject tolerates further parameters, while toEqual for the holding below requires
  // exactly this one.
  expect(openedWith.at(-1)).toMatchObject({ strategyKey: 'corestone', sectionGroupId: 'HOLDINGS' });
  await userEvent.press(screen.getByText('Haven Foods'));
  expect(openedWith.at(-1)).toEqual({ holdingInfoId: 'corestone:HVN' });
});

test('a private company shows its thesis and other investors, with their funding round if known', async () => {
  await open('grovehouse:GRV');
  await expectTexts('Why we own Grove Apartments', 'Granite Retirement', 'Series B', 'Lakeside Plans');
  // Comes after the awaited texts, so the page has its content when the absence is checked.
  expect(screen.queryByText('1Y')).toBeNull();
});

test('a press on a figure explains it; the first press on the description shortens it, the next one shows all of it', async () => {
  const { opened } = await open('corestone:ORB');
  await userEvent.press(await screen.findByRole('button', { name: /^Price/ }));
  // The search is limited to the drawer, so a match elsewhere on the page can't be pressed by
  // mistake.
  await userEvent.press(within(await screen.findByTestId('drawer')).getByText('How a trade works'));
  expect(opened).toEqual(['Content/UniversalContent']);
  expect(eventsNamed('strategy-detail-row-info-pressed')).toEqual([expect.objectContaining({ detailName: 'Price' })]);
  expect(eventsNamed('detail-row-disclosure-pressed')).toHaveLength(1);

  // Looks the text up anew on each call, because the props of an element found earlier could be
  // out of date after a press.
  const lines = () => screen.getByText(/^Orbis Health makes/).props.numberOfLines;
  const shown = [lines()];
  for (let presses = 0; presses < 3; presses++) {
    await userEvent.press(screen.getByText(/^Orbis Health makes/));
    shown.push(lines());
  }
  // One entry before the presses and one after each of the three: 10 lines at first, then 3, then
  // undefined, which means no limit, then 3 again. The initial 10 doesn't come back.
  expect(shown).toEqual([10, 3, undefined, 3]);
});

test('the page of an investor without an account shows no personal figures', async () => {
  const backend = createBackend();
  await open('corestone:ORB', { backend, accountId: '', signedInAs: 'nia@example.com' });
  await expectTexts('$194.30', 'See all (3)');
  expect(screen.queryByText('Your part')).toBeNull();
  // The account is sent as an empty string and not left out: toEqual would fail on a missing
  // accountId.
  expect(backend.controls.callsOf('HoldingScreen')[0]!.input).toEqual({
    holdingInfoId: 'corestone:ORB',
    accountId: '',
  });
});

test('a return after the market close refetches all figures of the page', async () => {
  const backend = createBackend();
  const { setFocused } = await open('corestone:ORB', { backend });
  await expectTexts('$194.30', 'See all (4)');
  const queries = ['HoldingScreen', 'StrategyHoldingPerformanceChartData', 'StrategyHoldingPreview'];
  const counts = () => queries.map((name) => backend.controls.callsOf(name).length);
  // Counted once the page is complete, so the first load isn't mistaken for a refetch. If each
  // query had run once, [1, 1, 1] has to become [2, 2, 2].
  const before = counts();
  backend.passDays(1);
  // Leaving and coming back is what triggers the refresh. The day has to pass first, or the return
  // would fall on the same day as the first load.
  await setFocused(false);
  await setFocused(true);
  await waitFor(() => expect(counts()).toEqual(before.map((count) => count + 1)));
  await waitFor(() => expect(screen.queryByText('$194.30')).toBeNull());
});

test('a page that failed to load can be retried; a failed refresh keeps its content', async () => {
  const backend = createBackend();
  backend.controls.setFault('HoldingScreen', failure);
  const { setFocused } = await open('corestone:ORB', { backend });
  await screen.findByText('Something went wrong');
  // Lifts the fault, so that the retry behind the button gets an answer.
  backend.controls.release();
  await userEvent.press(screen.getByText('Continue'));
  await expectTexts('About Orbis Health');

  backend.controls.setFault('HoldingScreen', failure);
  // The failed load and the retry have already called the query, so the refresh is measured
  // against this count.
  const before = backend.controls.callsOf('HoldingScreen').length;
  await setFocused(false);
  await setFocused(true);
  await waitFor(() => expect(backend.controls.callsOf('HoldingScreen')).toHaveLength(before + 1));
  expect(screen.getByText('About Orbis Health')).toBeOnTheScreen();
});

test('the chart doesn’t call itself private while it loads', async () => {
  const backend = createBackend();
  // Keeps the chart's query open until release is called, which gives the test time to look at the
  // loading state.
  backend.controls.setFault('StrategyHoldingPerformanceChartData', { hold: true, ...failure });
  await open('corestone:ORB', { backend });
  await expectTexts('About Orbis Health', '$---.--');
  expect(screen.queryByText("You're in privacy mode")).toBeNull();
  backend.controls.release();
  await expectTexts("You're in privacy mode");
});
