import { createTurns } from './turns';

const inThisTab = createTurns();

/** For what is read, changed and written back: one task at a time, in all tabs. Older browsers know only their own. */
export const inTurn = <Result>(task: () => Promise<Result>): Promise<Result> =>
  'locks' in navigator ? navigator.locks.request('velor.turns', task) : inThisTab(task);
