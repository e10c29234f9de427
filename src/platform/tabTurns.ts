import { createTurns } from './turns';

/** For what is read, changed and written back: one task at a time. On a phone there is one app. */
export const inTurn = createTurns();
