// Not every system tells when it is idle; nothing waits longer than this.
const longestWait = 2000;

/** Runs the task once there is nothing more urgent to do. Call what it returns to drop the task. */
export const whenIdle = (task: () => void) => {
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(task, longestWait / 10);
    return () => clearTimeout(timer);
  }
  const handle = requestIdleCallback(task, { timeout: longestWait });
  return () => cancelIdleCallback(handle);
};

// A page that was just opened mostly waits for its data: that is no time to spare.
const untilShown = 2000;

/** The same for what nobody waits for: leaves the page that has just been opened the time to show its data. */
export const whenSettled = (task: () => void) => {
  let stop = () => clearTimeout(timer);
  const timer = setTimeout(() => {
    stop = whenIdle(task);
  }, untilShown);
  return () => stop();
};
