import { act, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Text } from 'react-native';

import { render } from '../../testing/render';
import { PageContainer } from './PageContainer';
import { useRegisterRefreshableComponent } from './refreshContext';
import { TemplateElements } from './templates';

const Part = ({ id, refresh }: { id: string; refresh: () => Promise<unknown> }) => {
  useRegisterRefreshableComponent(id, refresh);
  return <Text>{id}</Text>;
};

const deferred = () => {
  let settle = { resolve: () => {}, reject: (_error: Error) => {} };
  const promise = new Promise<void>((resolve, reject) => {
    settle = { resolve, reject };
  });
  return { ...settle, promise };
};

const scroller = () => screen.getByTestId('scroll');
const isRefreshing = () => scroller().props.refreshControl.props.refreshing;
const pull = () => act(async () => scroller().props.refreshControl.props.onRefresh());

test('pull to refresh updates all parts, and shows an indicator until the last one has ended', async () => {
  const slow = deferred();
  const calls = { page: jest.fn(async () => {}), part: jest.fn(() => slow.promise), gone: jest.fn(async () => {}) };
  const draw = (withSecond: boolean) => (
    <PageContainer name="Home" refreshable refresh={calls.page}>
      <TemplateElements.Body scrollProps={{ testID: 'scroll' }}>
        <Part id="movers" refresh={calls.part} />
        {withSecond && <Part id="news" refresh={calls.gone} />}
      </TemplateElements.Body>
    </PageContainer>
  );
  const { rerender } = await render(draw(true));
  await rerender(draw(false));
  await pull();
  expect([calls.page, calls.part, calls.gone].map((call) => call.mock.calls.length)).toEqual([1, 1, 0]);
  expect(isRefreshing()).toBe(true);
  await act(async () => slow.resolve());
  expect(isRefreshing()).toBe(false);
});

test('a part that throws immediately ends the indicator, and the others still run', async () => {
  const other = jest.fn(async () => {});
  const broken = () => {
    throw new Error('no network');
  };
  await render(
    <PageContainer name="Home" refreshable refresh={broken}>
      <TemplateElements.Body scrollProps={{ testID: 'scroll' }}>
        <Part id="movers" refresh={other} />
      </TemplateElements.Body>
    </PageContainer>,
  );
  await pull();
  expect(other).toHaveBeenCalledTimes(1);
  expect(isRefreshing()).toBe(false);
});

test('a return to the app refreshes once without an indicator, if the page asks for it', async () => {
  const listeners: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.push(listener as (state: AppStateStatus) => void);
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>;
  });
  AppState.currentState = 'active';
  const refresh = jest.fn(() => new Promise(() => {}));
  const onPull = jest.fn();
  await render(
    <PageContainer name="Home" refreshable autoRefreshOnForeground refresh={refresh} onPull={onPull}>
      <TemplateElements.Body scrollProps={{ testID: 'scroll' }} />
    </PageContainer>,
  );
  for (const state of ['active', 'background', 'active', 'active'] as const) {
    await act(() => listeners.forEach((listener) => listener(state)));
  }
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(isRefreshing()).toBe(false);
  expect(onPull).not.toHaveBeenCalled();
  await pull();
  expect(onPull).toHaveBeenCalledTimes(1);
});
