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
