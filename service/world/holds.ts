import { daysLater } from './calendar.ts';
import { cents } from './portfolio.ts';
import type { Account, Moment, World } from './types.ts';

/** So long money from a bank stays before it may leave for a bank again. */
export const holdEnd = (arrived: Moment) => daysLater(arrived, 6);

/** What came from banks too lately to leave, and until when it stays. */
export const holdOf = ({ movements, now }: World, { accountId }: Pick<Account, 'accountId'>) => {
  const recent = movements.filter(
    ({ kind, status, done = 0, ...movement }) =>
      movement.accountId === accountId && kind === 'deposit' && status === 'Completed' && holdEnd(done) > now,
  );
  if (!recent.length) return undefined;
  return {
    amount: cents(recent.reduce((sum, { amount }) => sum + amount, 0)),
    until: holdEnd(Math.max(...recent.map(({ done = 0 }) => done))),
  };
};
