import { createTaskQueue } from '../utils/taskQueue';

const inThisTab = createTaskQueue();

/**
 * Runs tasks one at a time across all tabs, for reading, changing and writing shared data. Only within one tab in older
 * browsers, and if all cookies are blocked.
 */
export const withLock = async <Result>(task: () => Promise<Result>): Promise<Result> => {
  if (!('locks' in navigator)) return inThisTab(task);
  let isGranted = false;
  const run = () => {
    isGranted = true;
    return task();
  };
  return navigator.locks.request('velor.turns', run).catch((error: unknown) => {
    if (isGranted) throw error;
    return inThisTab(task);
  });
};
