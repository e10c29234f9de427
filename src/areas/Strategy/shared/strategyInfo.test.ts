import { Alert } from 'react-native';

import { SessionEnded, startSession } from '../../../core/session';
import { answer, createCoreStore } from '../../../core/testing';
import { gotoStrategy } from './gotoStrategy';
import {
  fetchStrategyInfoSlim,
  getMovementStrategyKeys,
  getStrategyInfoSlimByKey,
  isStrategyKeyValid,
} from './strategyInfo';
import { strategySlice } from './strategySlice';

const info = (strategyKey: string, canViewStrategyDetail = true) => ({
  __typename: 'StrategyInfoType' as const,
  id: strategyKey,
  strategyKey,
  displayName: strategyKey.toUpperCase(),
  mandate: null,
  assetType: 'Stocks' as const,
  hasScorecard: false,
  icon: null,
  appViewingPermissions: { __typename: 'StrategyViewingPermissions' as const, canViewStrategyDetail },
});

const start = () => {
  const { dispatch, getState } = createCoreStore({ strategy: strategySlice.reducer });
  const page = () => {
    const { routeName, params } = getState().nav.routes[0]!;
    return [routeName, params];
  };
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  return { dispatch, getState, page, alert };
};

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('cash and unknown strategies have records of their own', () => {
  const { dispatch, getState } = start();
  expect(dispatch(getStrategyInfoSlimByKey('cash'))).toMatchObject({ displayName: '', assetType: 'Cash' });
  dispatch(strategySlice.setState('strategyInfoSlim', [info('corestone'), info('cash', false)]));
  expect(dispatch(getStrategyInfoSlimByKey('cash'))).toMatchObject({
    displayName: 'CASH',
    appViewingPermissions: { canViewStrategyDetail: true },
  });
  expect(dispatch(getStrategyInfoSlimByKey('gone'))).toMatchObject({ strategyKey: '', displayName: '' });
  expect(getMovementStrategyKeys(getState())).toEqual(['corestone', 'cash', 'cash']);
  expect(['cash', 'corestone', 'gone'].map((key) => isStrategyKeyValid(getState(), key))).toEqual([true, true, false]);
});

test('a press waits until the strategy list has loaded, but not for cash', async () => {
  const { dispatch, page, alert } = start();
  const calls = answer({ strategyInfoSlim: { data: { strategyInfos: [info('corestone'), info('hidden', false)] } } });
  void dispatch(gotoStrategy('cash', { accountId: 'A1' }));
  expect(page()).toEqual(['Strategy/CashV2', { accountId: 'A1' }]);
  expect(calls).toEqual([]);
  await dispatch(gotoStrategy('corestone', { accountId: 'A1' }));
  expect(page()).toEqual(['Strategy', { strategyKey: 'corestone', accountId: 'A1' }]);
  expect(alert).not.toHaveBeenCalled();
  await dispatch(gotoStrategy('hidden'));
  expect(alert).toHaveBeenCalledWith('Coming Soon', expect.stringContaining('public release.  In'), expect.anything());
});

test.each([
  ['is missing', []],
  ['says that the strategy is not released', [info('corestone', false)]],
])('a press whose list %s waits three seconds at most, and ends at a log-out', async (_, infos) => {
  const { dispatch, alert } = start();
  dispatch(strategySlice.setState('strategyInfoSlim', infos));
  jest.useFakeTimers();
  const reply = Promise.withResolvers<object>();
  answer({ strategyInfoSlim: reply.promise });
  const pressed = dispatch(gotoStrategy('corestone'));
  await jest.advanceTimersByTimeAsync(2900);
  expect(alert).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  await pressed;
  expect(alert).toHaveBeenCalledTimes(1);

  const earlier = dispatch(gotoStrategy('corestone'));
  startSession();
  await jest.advanceTimersByTimeAsync(3100);
  await earlier;
  expect(alert).toHaveBeenCalledTimes(1);
  reply.resolve({ data: { strategyInfos: [] } });
  await jest.runAllTimersAsync();
});

test.each([
  ['is pressed again', 1, 'hidden'],
  ['is left for another page', 0, 'cash'],
])('an unreleased strategy that %s while the list loads shows %i alerts', async (_, alerts, next) => {
  const { dispatch, alert } = start();
  answer({ strategyInfoSlim: { data: { strategyInfos: [info('hidden', false)] } } });
  await Promise.all([dispatch(gotoStrategy('hidden')), dispatch(gotoStrategy(next))]);
  expect(alert).toHaveBeenCalledTimes(alerts);
});

test('a failed response, or one of an earlier session, does not change the list', async () => {
  const { dispatch, getState } = start();
  dispatch(strategySlice.setState('strategyInfoSlim', [info('corestone')]));
  answer({ strategyInfoSlim: { errors: [{ message: 'no' }] } });
  await expect(dispatch(fetchStrategyInfoSlim())).rejects.toThrow('no');
  answer({ strategyInfoSlim: { data: { strategyInfos: [] } } });
  const earlier = dispatch(fetchStrategyInfoSlim());
  startSession();
  await expect(earlier).rejects.toThrow(SessionEnded);
  expect(isStrategyKeyValid(getState(), 'corestone')).toBe(true);
});
