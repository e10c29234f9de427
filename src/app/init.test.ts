import { _getCurrentRoute } from '../core/navigation/queries';
import { answer } from '../core/testing';
import { init } from './init';
import { rootStore } from './store';

jest.mock('../core/analytics/facade');
jest.mock('../core/socket/socket');
jest.mock('../platform/errorReporter');
// The referral-link service never answers.
jest.mock('../platform/referralLinks', () => ({
  referralLinks: { getFirstReferringParams: () => new Promise(() => {}) },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a retired version shows the upgrade page, even while the install link is still loading', async () => {
  const calls = answer({ Config: { data: { Config: { __typename: 'Config', isBadVersion: true } } } });
  void rootStore.dispatch(init());
  await jest.advanceTimersByTimeAsync(20_000);
  expect(_getCurrentRoute(rootStore.getState().nav)?.routeName).toBe('VersionUpgrade');
  expect(calls.map(({ call }) => call)).not.toContain('GET /user');
});
