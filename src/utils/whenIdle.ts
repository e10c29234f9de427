// Time limit, because not every system reports that it is idle.
const longestWait = 2000;

/** Runs the task once the app is idle. Call the returned function to cancel it. */
export const whenIdle = (task: () => void) => {
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(task, longestWait / 10);
    return () => clearTimeout(timer);
  }
  const handle = requestIdleCallback(task, { timeout: longestWait });
  return () => cancelIdleCallback(handle);
};

// A page that has just opened is usually waiting for data, which isn't idle time.
const settleTime = 2000;

/** Like `whenIdle`, but first gives a new page time to show its data. */
export const whenSettled = (task: () => void) => {
  let stop = () => clearTimeout(timer);
  const timer = setTimeout(() => {
    stop = whenIdle(task);
  }, settleTime);
  return () => stop();
};
