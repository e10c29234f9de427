import { act, renderHook } from '@testing-library/react-native';

import { createStoreAt } from '../analytics/testing';
import { registerNavigator } from '../navigation/standalone';
import { featureFlagsCache } from './cache';
import { ENABLE_YIELDBOX } from './keys';
import { getFeatureFlag, useFeatureFlag } from './reads';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const load = async (value: boolean | Error) => {
  const fetched = jest.spyOn(featureFlagsCache, 'fetchFlags');
  if (value instanceof Error) fetched.mockRejectedValueOnce(value);
  else fetched.mockResolvedValueOnce([new Map([[ENABLE_YIELDBOX, { value }]]), 1]);
  await act(() => featureFlagsCache.initialize());
};

test('an open screen updates after each successful load and ignores a failed one', async () => {
  await load(true);
  const { wrapper, dispatch } = createStoreAt({ params: { strategyKey: 'flagship', code: 'secret' } });
  const { result } = await renderHook(() => useFeatureFlag(ENABLE_YIELDBOX, false), { wrapper });
  expect(result.current).toBe(true);
  await load(new Error('lost'));
  expect(result.current).toBe(true);
  expect(dispatch(getFeatureFlag(ENABLE_YIELDBOX, false))).toBe(false);
  await load(false);
  expect(result.current).toBe(false);
  expect(featureFlagsCache.exposureBatch[0]).toMatchObject({
    flag: ENABLE_YIELDBOX,
    value: true,
    clientContext: {
      userState: 'client',
      currentScreen: 'Home',
      currentScreenParams: { strategyKey: 'flagship', code: '***sanitized***' },
    },
  });
});

test('an exposure names the open page, whichever navigator contains it', async () => {
  await load(true);
  featureFlagsCache.exposureBatch = [];
  const { dispatch } = createStoreAt();
  const openAt = (routeName: string) => {
    const state = { key: 'root', index: 0, routes: [{ key: routeName, routeName }] };
    registerNavigator({ getState: () => state, dispatch: () => {} });
    dispatch(getFeatureFlag(ENABLE_YIELDBOX, false));
  };
  openAt('Inbox');
  openAt('Account');
  registerNavigator(undefined);
  expect(featureFlagsCache.exposureBatch.map(({ clientContext }) => clientContext?.currentScreen)).toEqual([
    'Inbox',
    'Account',
  ]);
});
