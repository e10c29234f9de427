/*
 * Checks when the client sends its queue, which failures make it send again and which calls it
 * drops. Fake timers drive the flush interval and the time limit, while `start` replaces the
 * service with a function that records each batch before it answers. A test changes the answer
 * through `respond` and then reads the recorded batches.
 */
import { AppState } from 'react-native';

import { AnalyticsClient, type QueuedCall } from './AnalyticsClient';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Client whose service answers with `respond`. `received` lists the batches since the last call. */
const start = async () => {
  const batches: QueuedCall[][] = [];
  const respond = jest.fn(async (_signal: AbortSignal) => 200);
  const client = new AnalyticsClient({
    send: (batch, signal) => {
      batches.push(batch);
      return respond(signal);
    },
  });
  // Lets the batch from the constructor finish. Until then the client counts as sending and would
  // not flush again.
  await jest.advanceTimersByTimeAsync(0);
  const received = () => batches.splice(0).map((batch) => batch.length);
  // Runs on across calls of `track`, so each press has its own name and a test can tell which ones
  // were sent.
  let count = 0;
  const track = (times: number) => {
    for (let left = times; left > 0; left--) client.track(`press ${++count}`, {});
  };
  return { batches, received, respond, track };
};

/**
 * As long as the client's flush interval, so exactly one interval flush falls into each step.
 */
const nextFlush = () => jest.advanceTimersByTimeAsync(30_000);

test('analytics calls are sent at start, in batches of 20, after 30 seconds and in the background', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { received, track } = await start();
  expect(received()).toEqual([1]);
  // The 20th call triggers a flush at once; the 21st stays queued, as one call is too few for
  // another batch, and leaves with the interval.
  track(21);
  await jest.advanceTimersByTimeAsync(0);
  expect(received()).toEqual([20]);
  await nextFlush();
  expect(received()).toEqual([1]);

  const [, changeState] = listen.mock.lastCall!;
  // Passing through "inactive" and back sends nothing. Only "background" adds a call and flushes
  // it, hence a single batch of one.
  for (const state of ['inactive', 'active', 'inactive', 'background'] as const) changeState(state);
  await jest.advanceTimersByTimeAsync(0);
  expect(received()).toEqual([1]);
});

test.each<[outcome: string, resent: boolean, respond: () => Promise<number>]>([
  ['gets no response', true, () => Promise.reject(new Error('lost'))],
  ['gets a 500', true, async () => 500],
  ['gets a 408', true, async () => 408],
  ['gets a 429', true, async () => 429],
  ['gets a 400', false, async () => 400],
  ['gets a 413', false, async () => 413],
])('a batch that %s is sent again: %p', async (_, resent, outcome) => {
  const { batches, respond, track } = await start();
  respond.mockImplementationOnce(outcome);
  track(2);
  await nextFlush();
  // Forgets the opening batch and the first attempt, so that only what is sent after the failure
  // is compared.
  batches.length = 0;
  track(1);
  await nextFlush();
  expect(batches.flat()).toMatchObject(
    (resent ? ['press 1', 'press 2', 'press 3'] : ['press 3']).map((name) => ({ name })),
  );
});

test('a request without an end is aborted, and the next one sends its calls', async () => {
  const { received, respond, track } = await start();
  received();
  // Settles only through the abort signal, like a request that the network never answers.
  const hang = (signal: AbortSignal) =>
    new Promise<never>((_, reject) => {
      signal.addEventListener('abort', () => reject(new Error('Aborted')));
    });
  respond.mockImplementationOnce(hang);
  track(20);
  // The abort has to come before the interval fires at 30 seconds. The 20 calls are back in the
  // queue by then and go out a second time.
  await nextFlush();
  expect(received()).toEqual([20, 20]);
});

test('the latest 1000 calls wait for a busy or unreachable service, which then gets them in batches of 100', async () => {
  const { batches, received, respond, track } = await start();
  const expectCalls = (first: string, last: string) => {
    // Has to come before `received`, which empties `batches`.
    expect([batches[0]![0], batches.at(-1)!.at(-1)]).toMatchObject([{ name: first }, { name: last }]);
    expect(received()).toEqual(Array.from({ length: 10 }, () => 100));
  };
  let finish!: (status: number) => void;
  respond.mockReturnValueOnce(new Promise((resolve) => (finish = resolve)));
  // The first 20 calls leave at once and hang. Of the 1500 behind them the queue keeps the last
  // 1000, which are presses 521 to 1520.
  track(1520);
  received();
  finish(200);
  await jest.advanceTimersByTimeAsync(0);
  expectCalls('press 521', 'press 1520');

  respond.mockRejectedValue(new Error('lost'));
  // These are presses 1521 to 3040. The failed batch of 20 returns to the front of the queue,
  // where the limit drops it first, so 2041 is the oldest left.
  track(1520);
  await nextFlush();
  received();
  respond.mockResolvedValue(200);
  await nextFlush();
  expectCalls('press 2041', 'press 3040');
});
