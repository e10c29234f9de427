import * as timers from 'node:timers';

import { start } from './outside.ts';

const RealDate = Date;
const began = RealDate.now();
let ahead = start.now - began;

const now = () => RealDate.now() + ahead;

/** Milliseconds since the phone was started. */
export const uptime = () => now() - start.now;

/** Moves the clock forward without waiting. */
export const skip = (seconds: number) => {
  ahead += seconds * 1000;
};

// On phones, timer ids are numbers.
export const after = (run: (...args: any[]) => void, ms = 0, ...args: unknown[]) =>
  Number(timers.setTimeout(run, ms, ...args));
const every = (run: (...args: any[]) => void, ms = 0, ...args: unknown[]) =>
  Number(timers.setInterval(run, ms, ...args));
export const cancel = (id: number) => timers.clearTimeout(id);

export const setClock = () =>
  Object.assign(globalThis, {
    Date: new Proxy(RealDate, {
      construct: (Real, args, target) => Reflect.construct(Real, args.length ? args : [now()], target),
      get: (Real, name) => (name === 'now' ? now : Reflect.get(Real, name)),
    }),
    setTimeout: after,
    setInterval: every,
    clearTimeout: cancel,
    clearInterval: cancel,
    requestAnimationFrame: (run: (time: number) => void) => after(() => run(uptime()), 16),
    cancelAnimationFrame: cancel,
    nativePerformanceNow: uptime,
  });
