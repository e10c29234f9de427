import { createTurns } from './turns';

/** Runs tasks one at a time, for reading, changing and writing shared data. */
export const inTurn = createTurns();
