import { reloadApp, updates } from '../../platform/updates';
import { fetchOtaAndAlwaysReload } from './fetchUpdate';

jest.mock('../../platform/updates', () => ({
  reloadApp: jest.fn(async () => {}),
  updates: { check: jest.fn(), fetch: jest.fn(async () => {}), restart: jest.fn(async () => {}) },
}));
jest.mock('../../platform/errorReporter');

beforeEach(() => jest.clearAllMocks());

test.each<[string, Promise<object>, number, number]>([
  ['newer code', Promise.resolve({ isAvailable: true }), 1, 0],
  ['a rollback to the built-in code', Promise.resolve({ isAvailable: false, isRollback: true }), 1, 0],
  ['no update', Promise.resolve({ isAvailable: false }), 0, 1],
  ['no response', new Promise(() => {}), 0, 1],
])('the app restarts in every case: %s', async (_, answer, restarts, reloads) => {
  jest.useFakeTimers();
  jest.mocked(updates.check).mockReturnValue(answer as never);
  void fetchOtaAndAlwaysReload();
  await jest.advanceTimersByTimeAsync(6_000);
  jest.useRealTimers();
  expect([updates.restart, reloadApp].map((call) => jest.mocked(call).mock.calls.length)).toEqual([restarts, reloads]);
});
