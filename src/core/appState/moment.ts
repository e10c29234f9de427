/** The people's clock, which can be set, beside one that only goes forward; 0 where there is none. */
export type Moment = { clock: number; uptime: number };

export const thisMoment = (): Moment => ({ clock: Date.now(), uptime: globalThis.performance?.now() ?? 0 });

/** Clocks are set right by a little now and then. */
const TOLERANCE = 1_000;

/** In milliseconds. A clock that was set back can't tell how long it was: that counts as for ever. */
export const timeSince = (then: Moment) => {
  const now = thisMoment();
  const passed = now.clock - then.clock;
  // On some phones the other one stands still while they sleep: it tells too little, but never too much.
  const atLeast = Math.max(0, now.uptime - then.uptime - TOLERANCE);
  return passed < atLeast ? Infinity : passed;
};
