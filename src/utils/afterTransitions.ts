// A transition may never report its end if its screen is removed: limits the wait.
const longestTransition = 2000;

const open = new Set<symbol>();
const waiting = new Set<() => void>();

const runWaiting = () => {
  if (open.size) return;
  for (const task of waiting) {
    waiting.delete(task);
    task();
  }
};

/** Marks the start of a transition. Call the returned function at its end. */
export const beginTransition = () => {
  const transition = Symbol();
  open.add(transition);
  const end = () => {
    clearTimeout(timer);
    if (open.delete(transition)) setTimeout(runWaiting, 0);
  };
  const timer = setTimeout(end, longestTransition);
  return end;
};

/** Runs the task once no transition is open, never synchronously. Call the returned function to cancel it. */
export const afterTransitions = (task: () => void) => {
  const run = () => task();
  waiting.add(run);
  setTimeout(runWaiting, 0);
  return () => {
    waiting.delete(run);
  };
};
