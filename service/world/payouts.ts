// Arrival dates of withdrawals, and the holds that delay them.
import { arrivalDays } from '../../src/core/format/arrivalDays.ts';
import { calendarDay, closeFrom, closeTime, DAY, dateOf, dayAt } from './calendar.ts';
import { findStrategy } from './catalogue.ts';
import { holdEnd, holdOf } from './holds.ts';
import { today } from './portfolio.ts';
import { nextClose } from './settlement.ts';
import type { Account, Moment, World } from './types.ts';

/**
 * First close within the announced days. If they have none, the last close before them, unless that is earlier than
 * `earliest`.
 */
const closeWithin = (start: Moment, [first, last]: readonly [number, number], earliest: Moment) => {
  const from = calendarDay(start) + first * DAY;
  const close = closeFrom(from);
  const before = closeTime(dayAt(from));
  return calendarDay(close) > calendarDay(start) + last * DAY && before >= earliest ? before : close;
};

const closeAfterHold = (until: Moment) => closeWithin(until, arrivalDays({ isHeld: true }), until);

/** Arrival of money withdrawn now. Some strategies pay out only at the end of a quarter. */
export const payoutTime = (world: World, strategy: string, { isToCash = false, heldUntil = 0 } = {}) => {
  const usual = () => {
    if (findStrategy(strategy)?.withdrawals !== 'Quarterly') {
      return closeWithin(world.now, arrivalDays({ isToCash }), nextClose(world));
    }
    const now = new Date(dateOf(today(world) + 1));
    const quarterEnd = Date.UTC(now.getUTCFullYear(), Math.floor(now.getUTCMonth() / 3) * 3 + 3, 0);
    return closeTime(dayAt(quarterEnd));
  };
  return Math.max(usual(), heldUntil && closeAfterHold(heldUntil));
};

/** Hold that delays a withdrawal to a bank. Many holds end before the money would arrive anyway. */
export const delayingHold = (world: World, account: Pick<Account, 'accountId'>) => {
  const hold = holdOf(world, account);
  return hold && closeAfterHold(hold.until) > payoutTime(world, 'cash') ? hold : undefined;
};

/** Pending withdrawals that a deposit made now would delay, and until when. */
export const delayedByDeposit = (world: World, { accountId }: Pick<Account, 'accountId'>) => {
  const until = holdEnd(nextClose(world));
  const due = closeAfterHold(until);
  const withdrawals = world.movements.filter(
    (m) =>
      m.accountId === accountId && m.kind === 'withdrawal' && m.status === 'Pending' && m.to !== 'cash' && m.due < due,
  );
  return { until, due, withdrawals };
};

/** Delays withdrawals because of a new deposit. People were warned before they confirmed it. */
export const delayWithdrawals = (world: World, account: Account) => {
  const { due, withdrawals } = delayedByDeposit(world, account);
  for (const withdrawal of withdrawals) withdrawal.due = due;
};
