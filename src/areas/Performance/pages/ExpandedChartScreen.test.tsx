import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';

import { createBackend } from '../../../../service/backend';
import { analyticsClient } from '../../../core/analytics/testServices';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { renderPage } from '../../../sdui/testing/renderPage';
import { ExpandedChartScreen } from './ExpandedChartScreen';

const params = { strategyKey: 'corestone', accountId: 'A1', navigationTitle: 'Corestone' };

const Page = ({ navigation }: ScreenProps<'Strategy/ExpandedChart'>) => (
  <GestureHandlerRootView>
    <ExpandedChartScreen navigation={navigation} />
  </GestureHandlerRootView>
);

/** Whole dollars: the cents are a nested text. */
const balance = () => [screen.getByText(/^\$[\d,]+(\.\d\d)?$/).props.children].flat()[0] as string;

const tapsOf = () =>
  analyticsClient.track.mock.calls
    .filter(([name]) => name === 'strategy_balance_chart--tap')
    .map(([, { componentId, strategyKey, period, expanded }]) => ({ componentId, strategyKey, period, expanded }));

const pan = (move: () => void) => act(async () => move());

test('the latest balance returns when the finger lifts, and scrubbing is tracked once', async () => {
  await renderPage(Page, { params });
  await screen.findByText(/^\$.* Net Deposits$/);
  const latest = balance();
  for (const x of [20, 90]) {
    const finger = createGestureController('uni-chart');
    await pan(() => {
      finger.begin({ x, y: 50 });
      finger.activate({ x, y: 50 });
    });
    await pan(() => finger.update({ x: x + 50, y: 50 }));
    expect(balance()).not.toBe(latest);
    await pan(() => finger.end({ x: x + 50, y: 50 }));
    expect(balance()).toBe(latest);
  }

  await userEvent.press(screen.getByRole('radio', { name: '1D' }));
  expect(screen.getByText('Previous Close')).toBeOnTheScreen();
  expect(balance()).toBe(latest);
  expect(tapsOf()).toEqual([
    { componentId: 'scrub', strategyKey: 'corestone', period: undefined, expanded: true },
    { componentId: 'period', strategyKey: 'corestone', period: 'd1', expanded: true },
  ]);
});

test('the page can be closed while the service is down, and shows no amount', async () => {
  const backend = createBackend();
  backend.controls.setFault('BlendedHomeAccountViewPerformance', { errors: [{ message: 'away' }] });
  const goneBack = jest.fn();
  const nav = (
    state = { key: 'root', index: 0, routes: [{ key: 'home', routeName: 'Home' }] },
    { type }: { type: string },
  ) => {
    if (type === 'Navigation/BACK') goneBack();
    return state;
  };
  await renderPage(Page, { backend, params, reducers: { nav } as never });
  expect(await screen.findByText('We couldn’t load this chart.')).toBeOnTheScreen();
  expect(screen.queryByText(/\$/)).toBeNull();
  await userEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(goneBack).toHaveBeenCalled();

  backend.controls.release('BlendedHomeAccountViewPerformance');
  await userEvent.press(screen.getByText('Try Again'));
  await waitFor(() => expect(screen.queryByText('We couldn’t load this chart.')).toBeNull());
  expect(await screen.findByText(/^\$.* Net Deposits$/)).toBeOnTheScreen();
});

test('a position bought at the last close has a balance, but no line and no axis yet', async () => {
  const uplands = { strategyKey: 'uplands', accountId: 'M1', navigationTitle: 'Uplands' };
  await renderPage(Page, { signedInAs: 'max@example.com', params: uplands });
  await screen.findByText(/^\$.* Net Deposits$/);
  expect(balance()).toBe('$250,000');
  await userEvent.press(screen.getByRole('radio', { name: '1D' }));
  expect(balance()).toBe('$250,000');
  expect(screen.queryByText(/^[\d.]+K$/)).toBeNull();
});
