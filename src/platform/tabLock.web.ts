import { createTaskQueue } from '../utils/taskQueue';

const inThisTab = createTaskQueue();

/**
 * Runs tasks one at a time across all tabs, for reading, changing and writing shared data. In older browsers only
 * within one tab.
 */
export const withLock = <Result>(task: () => Promise<Result>): Promise<Result> =>
  'locks' in navigator ? navigator.locks.request('velor.turns', task) : inThisTab(task);
