/*
 * Tests the sections about holdings, sectors, income and returns by rendering them against a
 * simulated backend and pressing what a user would press. Where a section needs a strategy, the
 * test supplies it through the screen context. The cases that count requests or inject failures
 * create a backend of their own, so their counts start at zero. Sections get just the fields a
 * test needs, cast to never to satisfy the generated types.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { createBackend } from '../../../../service/backend';
import { analyticsClient } from '../../../core/analytics/testServices';
import { createTestClient } from '../../../core/graphql/testing';
import { VelorText } from '../../../design/foundations/text/Text';
import {
  CashReserveFeesDrawerCopyDocument,
  StrategyHoldingFullListDocument,
} from '../../../graphql/generated/operations';
import { renderPage } from '../../../sdui/testing/renderPage';
import { ChartScrubbingContext } from '../../Performance/shared/performance/ChartScrubbingContext';
import { CashReserveForFeesInfoDrawer } from '../shared/holdings/CashReserveForFeesInfoDrawer';
import { StrategyScreenContext } from '../shared/StrategyScreenContext';
import { UiStrategySectionHoldingsMetadata } from './sectors/UiStrategySectionHoldingsMetadata';
import { UiStrategySectionHoldingsList } from './UiStrategySectionHoldingsList';
import { UiStrategySectionIncome } from './UiStrategySectionIncome';
import { UiStrategySectionTwrPerformance } from './UiStrategySectionTwrPerformance';

/**
 * Strategy and account that the context hands to the sections under test.
 */
const inStrategy = { strategyKey: 'corestone', accountId: 'A1' };

/**
 * Reads the names from the rendered tree from top to bottom, so comparing two results compares the
 * order of the rows.
 */
const namesInOrder = () => screen.getAllByText(/Northwell|Orbis|Haven|Cash Reserve/).map(({ children }) => children[0]);

test('holdings can be sorted, and the cash row leads to the fees', async () => {
  const { opened } = await renderPage(
    <StrategyScreenContext value={inStrategy}>
      <UiStrategySectionHoldingsList section={{ title: 'Holdings' } as never} />
    </StrategyScreenContext>,
  );
  expect(await screen.findByText('Holdings (4)')).toBeOnTheScreen();
  // Kept for comparison with the order after the sort option changes. The cash row must come last
  // in both.
  const byWeight = namesInOrder();
  expect(byWeight.at(-1)).toBe('Cash Reserve');

  await userEvent.press(screen.getByText('Weight'));
  await userEvent.press(await screen.findByText('Latest addition'));
  const byDate = namesInOrder();
  expect(byDate).not.toEqual(byWeight);
  expect(byDate.at(-1)).toBe('Cash Reserve');
  // Three dates for four rows: the cash row has no date of latest addition.
  expect(screen.getAllByText(/^\d\d\/\d\d\/\d\d$/)).toHaveLength(3);

  await userEvent.press(screen.getByText('Cash Reserve'));
  await userEvent.press(await screen.findByText('View Fee Summary'));
  expect(opened).toEqual(['FundingV3/FeeExplainer/FAQ']);
});

// The page keeps the drawer mounted and merely toggles show, so text loaded while it was closed
// could still be there when it opens.
test('the drawer about the cash reserve shows the current amount each time it opens', async () => {
  const backend = createBackend();
  const variables = { accountId: 'A1' };
  const drawer = { ...variables, onDismiss: () => {}, onClickViewFaq: () => {} };
  const Page = () => {
    const [isShown, setIsShown] = useState(false);
    return (
      <>
        <VelorText.BodyOne onPress={() => setIsShown(true)}>Open</VelorText.BodyOne>
        <CashReserveForFeesInfoDrawer show={isShown} {...drawer} />
      </>
    );
  };
  await renderPage(<Page />, { backend });
  // The copy is requested once while the drawer is still closed. Waiting for that call makes sure
  // that the five days pass after the first load, which leaves the loaded text out of date.
  await waitFor(() => expect(backend.controls.callsOf('CashReserveFeesDrawerCopy')).toHaveLength(1));
  backend.passDays(5);
  await userEvent.press(screen.getByText('Open'));
  // The expected text comes from a separate client, which has nothing cached from the page and so
  // gets the backend's current answer. The paragraphs are joined with a blank line to match how
  // the drawer shows them.
  const { data } = await createTestClient({ backend }).query({ query: CashReserveFeesDrawerCopyDocument, variables });
  expect(await screen.findByText(data!.cashReserveFeesDrawerCopy!.drawerBody!.join('\n\n'))).toBeOnTheScreen();
});

test('holdings that failed to load can be retried, and stay after a failed refresh', async () => {
  const backend = createBackend();
  const failure = { errors: [{ message: 'We are making changes.' }] };
  // Set before rendering, so that the very first request fails.
  backend.controls.setFault('StrategyHoldingFullList', failure);
  const { client } = await renderPage(
    <StrategyScreenContext value={inStrategy}>
      <UiStrategySectionHoldingsList section={{ title: 'Holdings' } as never} />
    </StrategyScreenContext>,
    { backend },
  );
  expect(await screen.findByText('We are making changes.')).toBeOnTheScreen();
  // While there are no holdings the heading carries no count; "(4)" appears after the retry
  // succeeds.
  expect(screen.getByRole('heading', { name: 'Holdings' })).toBeOnTheScreen();
  // The fault has to be lifted before the press, otherwise the retry would fail too.
  backend.controls.release();
  await userEvent.press(screen.getByText('Try Again'));
  expect(await screen.findByText('Holdings (4)')).toBeOnTheScreen();

  backend.controls.setFault('StrategyHoldingFullList', failure);
  // The refresh is meant to fail, so its rejection is caught here and doesn't end the test.
  // Running it in act lets React apply the resulting updates before the checks.
  await act(() => client.refetchQueries({ include: [StrategyHoldingFullListDocument] }).catch(() => []));
  // Three calls: the failed first load, the successful retry and the failed refresh. The count
  // proves that the refresh really took place before the list is found unchanged.
  expect(backend.controls.callsOf('StrategyHoldingFullList')).toHaveLength(3);
  expect(screen.getByText('Holdings (4)')).toBeOnTheScreen();
});

const sector = (category: string, weight: number, rest: object = {}) => ({ category, weight, ...rest });
/**
 * The weights add up to 1. Only the first sector has a label and a description, so the second one
 * shows what is drawn without them: its category "health" appears as "Health".
 */
const sectors = [
  sector('tech', 0.2345, { label: 'Technology', description: 'Software and chips.', color: 'blue' }),
  sector('health', 0.7, { color: 'red' }),
  sector('other', 0.0655),
];

test('a pressed sector is highlighted with its description until it is pressed again', async () => {
  // The first dimension has no categories; the sectors come from the second, so the section can't
  // simply take the first entry.
  const holdingDimensions = [{ dimensionKey: 'region' }, { dimensionKey: 'industry', categories: sectors }];
  const section = { holdingCount: 1204, pieChartText: 'Holdings', holdingDimensions };
  await renderPage(
    <StrategyScreenContext value={inStrategy}>
      <UiStrategySectionHoldingsMetadata section={section as never} />
    </StrategyScreenContext>,
  );
  expect(screen.getByText('1,204')).toBeOnTheScreen();
  const press = (name: RegExp) => userEvent.press(screen.getByRole('button', { name }));
  await press(/^Technology/);
  expect(screen.getByText('Software and chips.')).toBeOnTheScreen();
  // Once in the list and once in the highlight: 0.2345 is shown as 23.45%.
  expect(screen.getAllByText('23.45%')).toHaveLength(2);
  // "Other" can't be selected.
  await userEvent.press(screen.getByText('Other'));
  // Pressing "Other" neither moves nor clears the selection.
  expect(screen.getByText('Software and chips.')).toBeOnTheScreen();
  await press(/^Health/);
  // Selecting another sector replaces the first, and a sector without a description shows none.
  expect(screen.queryByText('Software and chips.')).toBeNull();
  expect(screen.getAllByText('Health')).toHaveLength(2);
  await press(/^Health/);
  // The total is back, which means that the second press cleared the selection.
  expect(screen.getByText('1,204')).toBeOnTheScreen();
  const events = analyticsClient.track.mock.calls.filter(
    ([name]) => name === 'holdings-meta-pie-chart-category-pressed',
  );
  // Deselecting is tracked like selecting, hence Health twice. The press on "Other" leaves no
  // event.
  expect(events.map(([, properties]) => (properties as { category: object }).category)).toEqual([
    sectors[0],
    sectors[1],
    sectors[1],
  ]);
});

test('income shows the date of the next payment and the amounts of past ones', async () => {
  const payment = (amount: number | null, amountType: string | null) => ({ displayName: 'Income', amount, amountType });
  // The payments cover the ways an amount is shown: 12.3 in dollars gives "$12.30", the fraction
  // 0.021 gives "+2.10%", and 5 without a type is treated as dollars. The payment of 0 is left
  // out.
  const section = {
    expectedDistribution: { displayName: 'Next', date: '2026-03-05', amount: 3 },
    prevDistributions: [payment(12.3, 'dollars'), payment(0.021, 'percent'), payment(5, null), payment(0, 'dollars')],
  };
  await renderPage(<UiStrategySectionIncome section={section as never} />);
  expect(screen.getByText('Expected Mar. 05')).toBeOnTheScreen();
  // The list must match in full, so it also shows that the expected payment's amount of 3 isn't
  // displayed, just its date.
  expect(screen.getAllByText(/[$%]/).map(({ children }) => children[0])).toEqual(['$12.30', '+2.10%', '$5.00']);
});

test('periods of the strategy’s own return are tracked without a strategy key', async () => {
  // The chart responds to gestures and needs the gesture root; the scrubbing context gets a
  // function that does nothing.
  await renderPage(
    <GestureHandlerRootView>
      <StrategyScreenContext value={inStrategy}>
        <ChartScrubbingContext value={() => {}}>
          <UiStrategySectionTwrPerformance section={{ title: 'Return', showPercent: true } as never} />
        </ChartScrubbingContext>
      </StrategyScreenContext>
    </GestureHandlerRootView>,
  );
  await userEvent.press(await screen.findByText('1Y'));
  expect(screen.getByText(/^-?\d+\.\d\d%$/)).toBeOnTheScreen();
  const events = analyticsClient.track.mock.calls.filter(([name]) => name.endsWith('-report-period-select'));
  // "all" is recorded without a press on it, and "y1" follows from pressing "1Y". The key is
  // undefined although the context does hold a strategy.
  expect(events.map(([name, { period, strategyKey }]) => [name, period, strategyKey])).toEqual([
    ['holding-report-period-select', 'all', undefined],
    ['holding-report-period-select', 'y1', undefined],
  ]);
});
