import { daysLater } from './calendar.ts';
import { cents } from './portfolio.ts';
import type { Account, Moment, World } from './types.ts';

/** End of the hold on money from a bank: until then it can't be withdrawn to a bank. */
export const holdEnd = (arrived: Moment) => daysLater(arrived, 6);

/** Recent deposits that are still on hold, and the end of the hold. */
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
