/*
 * Tests the offering page and its smaller parts. The page tests go through open, which renders
 * VelorOfferingScreen with a controllable backend and with preloaded data made by load, so that
 * each test decides what the previous page passed and how the service answers. The other tests
 * render a single component or call a function directly.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { createBackend } from '../../../../service/backend';
import { graphQLClient } from '../../../core/graphql/client';
import { createTestClient } from '../../../core/graphql/testing';
import { reportError } from '../../../core/reporting/errors';
import { getFragmentData } from '../../../graphql/generated/typed';
import { renderPage } from '../../../sdui/testing/renderPage';
import { VelorMenuFundingFlow_QueryFragment, VelorMenuTransferScreen_Query } from '../shared/offeringsMenu';
import { YourInvestmentTeam } from './managedStocks/YourInvestmentTeam';
import { YTDPerformancePill } from './managedStocks/YTDPerformancePill';
import { pages } from './pages';
import { createOfferingScroll } from './useOfferingScroll';
import { performanceText } from './WhatYouGet';

// Keeps the rest of the module and replaces only reportError, so that tests can count its calls.
jest.mock('../../../core/reporting/errors', () => ({
  ...jest.requireActual('../../../core/reporting/errors'),
  reportError: jest.fn(async () => {}),
}));

type Offering = Record<string, unknown>;

/** Preloaded data as the previous page passes it, with changes to managed stocks. */
const load = async (changes: Offering | null) => {
  const { data } = await createTestClient().query({ query: VelorMenuTransferScreen_Query });
  const menu = getFragmentData(VelorMenuFundingFlow_QueryFragment, data) as unknown as Record<string, Offering>;
  const managed = menu.getManagedStocksOfferingScreenData!;
  // A null replaces the whole managed stocks answer, an empty object keeps it, and other changes
  // replace top-level fields whole, without a deep merge.
  return { ...menu, getManagedStocksOfferingScreenData: changes && { ...managed, ...changes } };
};

/**
 * The params come last, so a test can override even the preloaded data, also with undefined.
 */
const open = async (changes: Offering | null, backend = createBackend(), params: Offering = {}) =>
  renderPage(pages.VelorOfferingScreen as never, {
    backend,
    params: { velorOfferingKey: 'managed-stocks', velorMenuFundingFlowData: await load(changes), ...params },
  });

// The client is shared by the tests, so an answer cached by one could otherwise reach the next.
beforeEach(async () => {
  await graphQLClient.clearStore();
  jest.mocked(reportError).mockClear();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

const last = { offeringDescription: 'Of last week.' };
const latest = /picked and watched by our investment team/;

test('preloaded data is shown until the latest data has loaded, and stays when that fails', async () => {
  const backend = createBackend();
  // Holds the answer back until release, which leaves time to see the preloaded text.
  backend.controls.setFault('VelorMenuTransferScreen_Query', { hold: true });
  const { unmount } = await open(last, backend);
  expect(await screen.findByText('Of last week.')).toBeOnTheScreen();
  await act(async () => backend.controls.release());
  expect(await screen.findByText(latest)).toBeOnTheScreen();
  await unmount();

  await graphQLClient.clearStore();
  backend.controls.setFault('VelorMenuTransferScreen_Query', { errors: [{ message: 'no' }] });
  await open(last, backend);
  // Counts the requests of both halves, as they share one backend.
  await waitFor(() => expect(backend.controls.callsOf('VelorMenuTransferScreen_Query')).toHaveLength(2));
  // Lets React handle the failed answer first; without this the check could pass too early.
  await act(async () => {});
  expect(screen.getByText('Of last week.')).toBeOnTheScreen();
});

test('a broken or empty section does not hide the others', async () => {
  const backend = createBackend();
  backend.controls.setFault('VelorMenuTransferScreen_Query', { silent: true });
  await open(
    {
      headerImage: null,
      whatYouGetSection: { title: 'Broken', menuStrategyOfferings: 'none' },
      holdingsSection: { title: 'Positions', body: null, holdings: null, disclosure: null },
      recentTradesSection: { title: 'Trades', recentTrades: null },
      yourInvestmentTeamSection: null,
    },
    backend,
  );
  expect(await screen.findByText('Positions')).toBeOnTheScreen();
  expect(screen.getByText('Trades')).toBeOnTheScreen();
  expect(screen.queryByText('Broken')).toBeNull();
  expect(screen.queryByText('Your Investment Team')).toBeNull();
  // The one report is for the section with a string in place of a list. Null lists and null
  // sections are normal and not reported.
  expect(reportError).toHaveBeenCalledTimes(1);
});

test('a page without data shows and reports an error, and can be retried', async () => {
  const { unmount } = await open(null, undefined, { velorMenuFundingFlowData: undefined });
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen();
  expect(jest.mocked(reportError).mock.calls[0]![0]).toBe('velorMenuFundingFlowData is required');
  await unmount();

  const backend = createBackend();
  // Fails once, so that the request after "Continue" succeeds.
  backend.controls.setFault('VelorMenuTransferScreen_Query', { errors: [{ message: 'no' }], times: 1 });
  await open(null, backend);
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Continue'));
  expect(await screen.findByText(latest)).toBeOnTheScreen();
});

test('"Invest" calls the function of the previous page, and ignores plain data from the service', async () => {
  const onSelect = jest.fn();
  const { unmount } = await open({}, undefined, { onSelect });
  await userEvent.press(await screen.findByText('Invest'));
  expect(onSelect).toHaveBeenCalledTimes(1);
  await unmount();
  // An object in place of the function must not make the page fail or close.
  await open({}, undefined, { onSelect: { type: 'SIGN_OUT' } });
  await userEvent.press(await screen.findByText('Invest'));
  expect(screen.getByText('Managed Stocks')).toBeOnTheScreen();
});

// The arrow and two decimals come from the figure, the suffix from the period. An unknown period
// keeps the asterisk without a suffix; a zero figure or a null period gives no text.
test.each([
  [0.1234, 'ONE_YEAR_CUMULATIVE', '↑ 12.34% 1Y*'],
  [-0.05, 'ANNUALIZED_HISTORICAL', '↓ 5.00% ann.*'],
  [-0.0004, 'ONE_YEAR_CUMULATIVE', '↓ 0.04% 1Y*'],
  [0.1234, 'SOMETHING_NEW', '↑ 12.34%*'],
  [0, 'ONE_YEAR_CUMULATIVE', undefined],
  [0.1, null, undefined],
])('the performance of a strategy: %s, %s', (performancePercent, period, expected) => {
  expect(performanceText({ performancePercent, performancePeriod: period as never })).toBe(expected);
});

test('a position without a performance figure has no pill', async () => {
  await renderPage(
    <>
      {[0.123, 0.004, 0, -0.031, null].map((change) => (
        <YTDPerformancePill key={change} ytdPerformance={change} />
      ))}
    </>,
  );
  const shown = screen.getAllByText(/YTD/).map(({ children }) => children[0]);
  // Five figures give four pills. 0.004 and 0 both round to 0%, but only the first points up.
  expect(shown).toEqual(['↑ 12% YTD', '↑ 0% YTD', '↓ 0% YTD', '↓ 3% YTD']);
});

test('a small team starts with its last member selected', async () => {
  const member = (firstName: string) => ({ firstName, lastName: 'Ek', title: null, biography: null, headshot: null });
  await renderPage(<YourInvestmentTeam section={{ teamMembers: [member('Mara'), member('Bo')] } as never} />);
  // The preferred index 2 is cut to 1, the last of two.
  expect(screen.getByText('Bo Ek')).toBeOnTheScreen();
});

test('trades appear once they are near the top or the page has reached its end', () => {
  const scroll = createOfferingScroll();
  const at = (y: number, top = 1000) => {
    scroll.y.setValue(y);
    return scroll.isNearTop(top, 440);
  };
  // Past 1000 - 440 = 560, yet false as long as the viewport and content heights are unknown.
  expect(at(900)).toBe(false);
  scroll.onLayout({ nativeEvent: { layout: { height: 700 } } } as never);
  scroll.onContentSizeChange(390, 3000);
  // The limit of 560 itself is not enough, and a top of 0 counts as not measured.
  expect([at(560), at(561), at(900, 0)]).toEqual([false, true, false]);
  // Here the limit would be 2360, but 2300 + 700 reaches the content height of 3000 and counts as
  // the end, while 2290 + 700 does not.
  expect([at(2290, 2800), at(2300, 2800)]).toEqual([false, true]);
});
