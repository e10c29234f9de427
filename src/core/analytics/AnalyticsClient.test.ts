import { AppState } from 'react-native';

import { AnalyticsClient, type QueuedCall } from './AnalyticsClient';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('analytics calls are sent at start, in batches of 20, after 30 seconds and in the background; none is lost', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const batches: QueuedCall[][] = [];
  const send = jest.fn(async (batch: QueuedCall[]) => void batches.push(batch));
  const client = new AnalyticsClient({ send });
  const sizes = () => batches.splice(0).map((batch) => batch.length);
  const track = (times: number) => {
    for (let count = 0; count < times; count++) client.track('press', {});
  };
  await jest.advanceTimersByTimeAsync(0);
  expect(sizes()).toEqual([1]);

  track(21);
  await jest.advanceTimersByTimeAsync(0);
  expect(sizes()).toEqual([20]);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(sizes()).toEqual([1]);

  send.mockRejectedValueOnce(new Error('lost'));
  track(2);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(sizes()).toEqual([]);
  const [, changeState] = listen.mock.lastCall!;
  for (const state of ['inactive', 'active', 'inactive', 'background'] as const) changeState(state);
  await jest.advanceTimersByTimeAsync(0);
  expect(sizes()).toEqual([3]);
});
