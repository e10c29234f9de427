/** Wall clock, which the user can change, and a monotonic clock; `uptime` is 0 where there is none. */
export type Moment = { clock: number; uptime: number };

export const thisMoment = (): Moment => ({ clock: Date.now(), uptime: globalThis.performance?.now() ?? 0 });

/** Automatic time correction shifts the wall clock slightly. */
const TOLERANCE = 1_000;

/** Milliseconds since then; Infinity if the wall clock was set back, because the real time is unknown. */
export const timeSince = (then: Moment) => {
  const now = thisMoment();
  const passed = now.clock - then.clock;
  // Some phones stop the monotonic clock during sleep: it can be too low, never too high.
  const atLeast = Math.max(0, now.uptime - then.uptime - TOLERANCE);
  return passed < atLeast ? Infinity : passed;
};
