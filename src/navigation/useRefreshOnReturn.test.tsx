import { act, render } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { createObservable } from '../utils/observable';
import { ScreenContext } from './host/ScreenHost';
import type { ScreenNavigation } from './router/navigator';
import { useRefreshWhenShown } from './useRefreshOnReturn';

const refresh = jest.fn();
const watch = jest.spyOn(AppState, 'addEventListener');
beforeEach(() => jest.clearAllMocks());

const Part = ({ isNeeded }: { isNeeded?: boolean }) => {
  useRefreshWhenShown(refresh, isNeeded);
  return null;
};

const open = async (isNeeded?: boolean) => {
  AppState.currentState = 'active';
  const focus = createObservable(true);
  const navigation = {
    isFocused: focus.get,
    addListener: (_, listener) => focus.subscribe(listener),
  } as ScreenNavigation;
  const draw = (needs?: boolean) => (
    <ScreenContext value={navigation}>
      <Part isNeeded={needs} />
    </ScreenContext>
  );
  const { rerender } = await render(draw(isNeeded));
  return {
    need: () => rerender(draw(true)),
    setFocused: (focused: boolean) => act(async () => focus.set(focused)),
    leaveApp: async () => {
      for (const state of ['background', 'active'] satisfies AppStateStatus[]) {
        await act(async () => watch.mock.calls.forEach(([, listener]) => listener(state)));
      }
    },
  };
};

test('data is refreshed when the page opens, and on each return to the page or the app', async () => {
  const { setFocused, leaveApp } = await open();
  expect(refresh).toHaveBeenCalledTimes(1);
  await leaveApp();
  expect(refresh).toHaveBeenCalledTimes(2);
  await setFocused(false);
  await leaveApp();
  expect(refresh).toHaveBeenCalledTimes(2);
  await setFocused(true);
  expect(refresh).toHaveBeenCalledTimes(3);
});

test('data that is not needed yet is only requested once it is needed', async () => {
  const { setFocused, need } = await open(false);
  await setFocused(false);
  await setFocused(true);
  expect(refresh).not.toHaveBeenCalled();
  await need();
  expect(refresh).toHaveBeenCalledTimes(1);
});
