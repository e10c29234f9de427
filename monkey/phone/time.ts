// Clock that runs as fast as the processor allows, and stops while the service responds. Load it before the phone, so
// that all its timers use this clock.
import { syncBuiltinESMExports } from 'node:module';
import timers from 'node:timers';
import { parentPort, workerData } from 'node:worker_threads';

import { createRandom } from '../random.ts';
import type { SeededStart } from '../startPhone.ts';

const start = workerData as SeededStart;
export const random = createRandom(start.seed);

const { setTimeout: later, setImmediate: soon } = timers;
const waiting = new Map<number, { due: number; run: () => void; every?: number }>();
let now = start.now;
let count = 0;

const add =
  (isRepeated: boolean) =>
  (run: (...args: any[]) => void, ms?: number, ...args: unknown[]) => {
    const wait = Math.max(1, Number(ms) || 0);
    waiting.set(++count, { due: now + wait, run: () => run(...args), every: isRepeated ? wait : undefined });
    return count;
  };
const cancel = (id: number) => void waiting.delete(Number(id));

export const after = add(false);
export const every = add(true);
Object.assign(timers, { setTimeout: after, setInterval: every, clearTimeout: cancel, clearInterval: cancel });
syncBuiltinESMExports();
// Each read moves the clock forward a little, so that loops that wait for a time end.
Date.now = () => Math.floor((now += 0.02));
Math.random = random.next;

/** Requests without a response yet. */
const asked = new Set<number>();
const port = parentPort!;
const post = port.postMessage.bind(port);
const listen = port.on.bind(port);
port.postMessage = (message: { name?: string; id: number }) => {
  if (message.name === 'request') asked.add(message.id);
  post(message);
};
port.on = (event: string, listener: (message: any) => void) =>
  listen(event, (message) => {
    const isAnswer = !message.name && asked.delete(message.id);
    if (isAnswer) after(listener, message.value?.late ?? 100, message);
    else listener(message);
  });

const yieldToNode = () => new Promise((done) => soon(done));
const pause = () => new Promise((done) => later(done, 1));

const nextBefore = (end: number) => {
  let next: [number, { due: number; run: () => void; every?: number }] | undefined;
  for (const entry of waiting) if (entry[1].due <= end && !(next && next[1].due <= entry[1].due)) next = entry;
  return next;
};

/** Runs the app for a time in milliseconds of its own clock. */
export const pass = async (ms: number) => {
  for (const end = now + ms; ;) {
    await yieldToNode();
    while (asked.size) await pause();
    const next = nextBefore(end);
    if (!next) {
      now = Math.max(now, end);
      return;
    }
    const [id, timer] = next;
    now = Math.max(now, timer.due);
    if (timer.every) timer.due = now + timer.every;
    else waiting.delete(id);
    timer.run();
  }
};

/** Moves the clock forward without running the app. */
export const skip = (seconds: number) => {
  now += seconds * 1000;
};
export const time = () => now;
