/*
 * Renders the whole page against an in-memory backend and checks what the user sees: retry after a
 * failed load, the overriding button, the interest on cash, and scrolling without renders. Most
 * tests go through `open`, which adds the strategy reducer and a default asset type, then wait for
 * `rows` as the sign that the sections have arrived.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type ComponentProps, Profiler } from 'react';
import { Image } from 'react-native';

import { createBackend } from '../../../../service/backend';
import { analyticsClient } from '../../../core/analytics/testServices';
import { reportError } from '../../../core/reporting/errors';
import { renderPage } from '../../../sdui/testing/renderPage';
import { strategySlice } from '../../Strategy/shared/strategySlice';
import { AssetClass } from './AssetClass';

// Only `reportError` is replaced; the rest of the module stays real. The scrolling test asserts
// that it was not called.
jest.mock('../../../core/reporting/errors', () => ({
  ...jest.requireActual('../../../core/reporting/errors'),
  reportError: jest.fn(async () => {}),
}));

beforeEach(() => {
  // The promise never settles, so no image size can arrive late and update a component in the
  // middle of a test.
  jest.spyOn(Image, 'getSize').mockImplementation(() => new Promise(() => {}));
});

/**
 * `params` is spread last, so a test can replace the default 'Stocks', as the cash test does.
 */
const open = (params: object, backend = createBackend()) =>
  renderPage(AssetClass as never, {
    backend,
    params: { assetType: 'Stocks', ...params },
    reducers: { strategy: strategySlice.reducer },
  });

const rows = () => screen.findByText('Explore Our Strategies');

test('a failed first load can be retried, and a failed refresh keeps the page', async () => {
  const backend = createBackend();
  const failure = { errors: [{ message: 'no' }] };
  // Has to be set before the page opens, so that the very first query fails and there is no data
  // to fall back on.
  backend.controls.setFault('AssetClassScreen', failure);
  const { client } = await open({}, backend);
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen();
  // Lifts the fault first; the press on the error page's button then refetches successfully.
  backend.controls.release();
  await userEvent.press(screen.getByText('Continue'));
  await rows();

  // The same fault again, but now the page holds data, so the rows must survive. The `catch` keeps
  // the rejected refetch from failing the test itself.
  backend.controls.setFault('AssetClassScreen', failure);
  await act(() => client.refetchQueries({ include: ['AssetClassScreen'] }).catch(() => {}));
  expect(screen.getByText('Explore Our Strategies')).toBeOnTheScreen();
  expect(screen.queryByText('Something went wrong')).toBeNull();
});

test('a page opened from an allocation has a button back to it, and opens strategies above itself', async () => {
  const action = jest.fn(() => ({ type: 'BACK' }));
  const { pushed, openedWith } = await open({ actionOverride: { label: 'Back to Portfolio', action } });
  await rows();
  await userEvent.press(screen.getByText('Corestone'));
  // The strategy has to be pushed on top, so that this page and its override are still there for
  // the second press.
  await waitFor(() => expect(pushed).toEqual(['Strategy']));
  expect(openedWith).toEqual([]);
  expect(analyticsClient.track).toHaveBeenCalledWith(
    'asset-class-strategy',
    expect.objectContaining({ strategyKey: 'corestone' }),
  );
  await userEvent.press(screen.getByText('Back to Portfolio'));
  // The footer dispatches the function and the store calls it, hence exactly one call.
  expect(action).toHaveBeenCalledTimes(1);
});

test('an action override without a function is ignored', async () => {
  // The action is a plain object, not a function, so the page discards the override and the
  // server's 'Invest' button appears.
  await open({ actionOverride: { label: 'Sign out', action: { type: 'SIGN_OUT' } } });
  await rows();
  expect(screen.getByText('Invest')).toBeOnTheScreen();
  expect(screen.queryByText('Sign out')).toBeNull();
});

test('the cash row shows its interest', async () => {
  await open({ assetType: 'Cash' });
  expect(await screen.findByText('3.80% APY')).toBeOnTheScreen();
});

test('scrolling re-renders nothing', async () => {
  const onRender = jest.fn();
  // The profiler wraps the page from outside, so a commit anywhere beneath it calls `onRender`.
  const Page = (props: ComponentProps<typeof AssetClass>) => (
    <Profiler id="page" onRender={onRender}>
      <AssetClass {...props} />
    </Profiler>
  );
  await renderPage(Page, {
    signedInAs: 'ada@example.com',
    params: { assetType: 'Stocks' },
    reducers: { strategy: strategySlice.reducer },
  });
  await rows();
  // Lets late renders from loading finish; clearing the mock afterwards leaves only those caused
  // by scrolling.
  await act(() => new Promise<void>((done) => void setTimeout(done, 300)));
  onRender.mockClear();
  const [list] = screen.container.queryAll(({ type }) => type === 'RCTScrollView');
  // Sends 25 events, from 0 to 120 in steps of 5, which runs past the title height of 85 and so
  // covers the whole collapse.
  for (let y = 0; y <= 120; y += 5) {
    await fireEvent.scroll(list!, {
      nativeEvent: {
        contentOffset: { x: 0, y },
        contentSize: { width: 390, height: 1400 },
        layoutMeasurement: { width: 390, height: 700 },
      },
    });
  }
  expect(onRender).not.toHaveBeenCalled();
  expect(reportError).not.toHaveBeenCalled();
});
