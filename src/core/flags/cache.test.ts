import { graphQLClient } from '../graphql/client';
import { createTestClient } from '../graphql/testing';
import * as errors from '../reporting/errors';
import { FeatureFlagsCache } from './cache';
import { ENABLE_YIELDBOX, HIDE_MIVO, NY_CRYPTO_LAUNCH } from './keys';

const reply = (flags: object, rate = 1) => ({
  data: {
    featureFlags: { flags: Object.entries(flags).map(([key, value]) => ({ key, value, evaluationDetails: null })) },
    Config: { featureFlagExposureSampleRate: rate },
  },
});
const context = { currentScreen: 'Home', currentScreenParams: {} };

let query: jest.SpyInstance;
let mutate: jest.SpyInstance;

beforeEach(() => {
  jest.useFakeTimers();
  query = jest.spyOn(graphQLClient, 'query');
  mutate = jest.spyOn(graphQLClient, 'mutate').mockResolvedValue({ data: {} });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('the local service answers the query', async () => {
  const client = createTestClient();
  query.mockImplementation((options) => client.query(options));
  const cache = new FeatureFlagsCache();
  await cache.initialize();
  expect(cache.loads).toBe(1);
});

test('a read returns the service’s value, even an empty one, or else the caller’s default', async () => {
  const report = jest.spyOn(errors, 'throwErrorSafe').mockReturnValue();
  query.mockResolvedValue(reply({ [ENABLE_YIELDBOX]: true, [HIDE_MIVO]: null }));
  const cache = new FeatureFlagsCache();
  expect(cache.getFlagResult(ENABLE_YIELDBOX, false, { allowUninitialized: true }).value).toBe(false);
  expect(report).not.toHaveBeenCalled();
  expect(cache.getFlagResult(ENABLE_YIELDBOX, false).value).toBe(false);
  expect(report).toHaveBeenCalledTimes(1);
  await cache.initialize();
  expect(cache.getFlagResult(ENABLE_YIELDBOX, false).value).toBe(true);
  expect(cache.getFlagResult(HIDE_MIVO, true).value).toBeNull();
  expect(cache.getFlagResult(NY_CRYPTO_LAUNCH, 'v1').value).toBe('v1');
});

test('a failed load keeps the defaults without a report; a slow one times out but still applies later', async () => {
  const changed = jest.fn();
  const cache = new FeatureFlagsCache();
  cache.flagsChanged.subscribe(changed);
  query.mockRejectedValueOnce(new Error('lost'));
  await cache.initialize();
  expect(cache.flags?.size).toBe(0);

  let answer = (_reply: object) => {};
  query.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const loading = cache.initialize();
  await jest.advanceTimersByTimeAsync(6000);
  await loading;
  expect(changed).not.toHaveBeenCalled();
  answer(reply({ [ENABLE_YIELDBOX]: true }));
  await jest.advanceTimersByTimeAsync(0);
  expect(changed).toHaveBeenCalledTimes(1);
  expect(cache.getFlagResult(ENABLE_YIELDBOX, false).value).toBe(true);
});

test('only a failed load is repeated on the next return', async () => {
  const cache = new FeatureFlagsCache();
  query.mockRejectedValueOnce(new Error('lost')).mockResolvedValueOnce(reply({ [ENABLE_YIELDBOX]: true }));
  await cache.initialize();
  await cache.retry();
  expect(cache.getFlagResult(ENABLE_YIELDBOX, false).value).toBe(true);
  await cache.retry();
  expect(query).toHaveBeenCalledTimes(2);
});

test('of two loads, the one started last wins', async () => {
  let answer = (_reply: object) => {};
  query.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  query.mockResolvedValueOnce(reply({ [ENABLE_YIELDBOX]: true }));
  const cache = new FeatureFlagsCache();
  const first = cache.initialize();
  await cache.initialize();
  answer(reply({ [ENABLE_YIELDBOX]: false }));
  await first;
  expect(cache.getFlagResult(ENABLE_YIELDBOX, false).value).toBe(true);
});

test('an exposure is sent once for each flag and screen until the next load, in batches', async () => {
  query.mockResolvedValue(reply({ [ENABLE_YIELDBOX]: true }));
  const cache = new FeatureFlagsCache();
  const track = (currentScreen: string) =>
    cache.trackExposure(ENABLE_YIELDBOX, { value: true }, { ...context, currentScreen });
  await track('Home');
  await cache.initialize();
  for (const screen of ['Home', 'Home', 'Cash']) await track(screen);
  await jest.advanceTimersByTimeAsync(5000);
  await jest.advanceTimersByTimeAsync(5000);
  expect(mutate).toHaveBeenCalledTimes(1);
  const { exposures } = mutate.mock.calls[0][0].variables;
  expect(exposures.map((exposure: { clientContext: object }) => exposure.clientContext)).toEqual([
    context,
    { ...context, currentScreen: 'Cash' },
  ]);
  await cache.initialize();
  await track('Home');
  expect(cache.exposureBatch).toHaveLength(1);
});
