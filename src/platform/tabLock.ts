import { createTaskQueue } from '../utils/taskQueue';

/** Runs tasks one at a time, for reading, changing and writing shared data. */
export const withLock = createTaskQueue();
