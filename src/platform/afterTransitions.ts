// The end of a transition can get lost when its screen goes away: nothing waits longer than this.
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

/** Tells that a transition starts. Call what it returns when the transition has ended. */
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

/** Runs the task once no transition is open, never at once. Call what it returns to drop the task. */
export const afterTransitions = (task: () => void) => {
  const run = () => task();
  waiting.add(run);
  setTimeout(runWaiting, 0);
  return () => {
    waiting.delete(run);
  };
};
