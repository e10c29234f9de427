import { renderHook } from '@testing-library/react-native';

import { goto } from '../core/navigation/commands';
import { setUnlockPending } from '../core/session';
import { createCoreStore } from '../core/testing';
import { pressBack, setOnBackGesture } from './backPress';
import { useBackPressOnMount } from './hooks';

jest.mock('../core/analytics/facade');
jest.mock('../core/socket/socket');
jest.mock('../platform/errorReporter');

test('the newest handler runs first, then the app goes back; some pages block the back button', () => {
  const { dispatch } = createCoreStore();
  const actions: unknown[] = [];
  const press = () => dispatch(pressBack());
  expect(press()).toBe('ignored');

  const older = setOnBackGesture(() => void actions.push('older'));
  const newer = setOnBackGesture(() => actions.push('newer') > 0);
  expect(press()).toBe(true);
  expect(actions).toEqual(['newer']);
  newer.remove();
  dispatch(goto('Home'));
  expect(press()).toBe(false);
  expect(actions).toEqual(['newer', 'older']);
  older.remove();
});

test('while the app is locked, the back button reaches no page', () => {
  const page = jest.fn(() => true);
  const handler = setOnBackGesture(page);
  setUnlockPending(true);
  expect(createCoreStore().dispatch(pressBack())).toBe('ignored');
  expect(page).not.toHaveBeenCalled();
  setUnlockPending(false);
  handler.remove();
});

test('a page that re-renders stays behind the drawer opened above it', async () => {
  const page = jest.fn();
  const drawer = jest.fn(() => true);
  const { rerender, unmount } = await renderHook(() => useBackPressOnMount(() => page()));
  const opened = setOnBackGesture(drawer);
  await rerender(undefined);
  createCoreStore().dispatch(pressBack());
  expect([drawer, page].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  opened.remove();
  await unmount();
});
