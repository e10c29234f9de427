import { _getCurrentRoute } from '../core/navigation/queries';
import { answer } from '../core/testing';
import { init } from './init';
import { rootStore } from './store';

jest.mock('../core/analytics/facade');
jest.mock('../core/socket/socket');
jest.mock('../platform/errorReporter');
// The service of the referral links says nothing about the install.
jest.mock('../platform/referralLinks', () => ({
  referralLinks: { getFirstReferringParams: () => new Promise(() => {}) },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a retired version leads to the upgrade, however long the link of the install is looked for', async () => {
  const calls = answer({ Config: { data: { Config: { __typename: 'Config', isBadVersion: true } } } });
  void rootStore.dispatch(init());
  await jest.advanceTimersByTimeAsync(20_000);
  expect(_getCurrentRoute(rootStore.getState().nav)?.routeName).toBe('VersionUpgrade');
  expect(calls.map(({ call }) => call)).not.toContain('GET /user');
});
