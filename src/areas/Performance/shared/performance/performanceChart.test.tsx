import { act, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Pressable } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';

import { renderPage } from '../../../../sdui/testing/renderPage';
import { type RawPerformanceRow, sanitizeAccountStrategyPerformanceReport } from '../data/sanitizeReport';
import { ChartScrubbingContext } from './ChartScrubbingContext';
import { PerformanceChart } from './PerformanceChart';
import { PerformanceChartProvider } from './PerformanceChartProvider';
import { PerformanceHeader } from './PerformanceHeader';

const rowsOf = (...values: number[]): RawPerformanceRow[] =>
  values.map((positionValue, index) => ({ timestamp: `2026-03-0${index + 1}T15:30:00`, positionValue }));

const report = sanitizeAccountStrategyPerformanceReport(
  { oneDay: rowsOf(10, 11, 12), oneMonth: rowsOf(50), all: rowsOf(100, 200, 300, 400, 500) },
  'positionValue',
);

const Page = ({ setScrubbing }: { setScrubbing: (isScrubbing: boolean) => void }) => {
  const [privacy, setPrivacy] = useState(false);
  return (
    <GestureHandlerRootView>
      <ChartScrubbingContext value={setScrubbing}>
        <PerformanceChartProvider>
          <PerformanceHeader />
          <PerformanceChart report={report} privacy={privacy} strategyKey="corestone" />
        </PerformanceChartProvider>
      </ChartScrubbingContext>
      <Pressable testID="hide" onPress={() => setPrivacy(true)} />
    </GestureHandlerRootView>
  );
};

const pan = (begin: () => void) => act(async () => begin());

test('the header follows the finger and returns to the latest balance; the page does not scroll meanwhile', async () => {
  const setScrubbing = jest.fn();
  await renderPage(<Page setScrubbing={setScrubbing} />);
  expect(screen.getByText('$500.00')).toBeOnTheScreen();

  const finger = createGestureController('line-chart');
  await pan(() => {
    finger.begin({ x: 1, y: 1 });
    finger.activate({ x: 1, y: 1 });
  });
  expect(screen.getByText('$100.00')).toBeOnTheScreen();
  expect(setScrubbing).toHaveBeenLastCalledWith(true);
  await pan(() => finger.update({ x: 10_000, y: 1 }));
  expect(screen.getByText('$500.00')).toBeOnTheScreen();
  await pan(() => finger.update({ x: 1, y: 1 }));
  await pan(() => finger.end({ x: 1, y: 1 }));
  expect(setScrubbing).toHaveBeenLastCalledWith(false);
  expect(screen.getByText('$500.00')).toBeOnTheScreen();

  await userEvent.press(screen.getByText('1D'));
  expect(screen.getByText('$12.00')).toBeOnTheScreen();
  // A single row is a balance, but no line.
  await userEvent.press(screen.getByText('1M'));
  expect(screen.getByText('$50.00')).toBeOnTheScreen();
  await pan(() => {
    finger.begin({ x: 1, y: 1 });
    finger.activate({ x: 1, y: 1 });
  });
  expect(screen.getByText('$50.00')).toBeOnTheScreen();
});

test('a chart that unmounts during scrubbing lets the page scroll again', async () => {
  const setScrubbing = jest.fn();
  await renderPage(<Page setScrubbing={setScrubbing} />);
  const finger = createGestureController('line-chart');
  await pan(() => {
    finger.begin({ x: 1, y: 1 });
    finger.activate({ x: 1, y: 1 });
  });
  expect(setScrubbing.mock.calls).toEqual([[true]]);
  await userEvent.press(screen.getByTestId('hide'));
  expect(setScrubbing.mock.calls).toEqual([[true], [false]]);
});
