// Earnings of cash. Activity, receipts, tiles and summaries all use these payments.
import { interestPayments } from './activity.ts';
import { priceOf } from './market.ts';
import { cents, holdingsOf, performanceOf, yearOf } from './portfolio.ts';
import type { World } from './types.ts';

export const earningsOf = (world: World, accountIds: string[]) => {
  const payments = accountIds.flatMap((accountId) => interestPayments(world, accountId));
  const sum = (list: typeof payments) => cents(list.reduce((total, { amount }) => total + amount, 0));
  const total = sum(payments);
  const earned = performanceOf(world, holdingsOf(world, accountIds, ['cash']), 'all').dollars;
  return {
    total,
    thisYear: sum(payments.filter(({ paid }) => yearOf(paid) === yearOf(world.now))),
    lastPayment: payments.at(-1),
    /** Earned since the last payment. */
    pending: Math.max(0, cents(earned - total)),
  };
};

/** Fees and withdrawals taken from cash since the first deposit. */
export const cashOutflows = (world: World, accountIds: string[]) => {
  const entries = holdingsOf(world, accountIds, ['cash']).flatMap((holding) => holding.entries);
  // Fee entries have no dollars: they aren't withdrawals.
  const fees = entries.reduce(
    (sum, { dollars, units, day }) => (dollars ? sum : sum - units * priceOf('cash', day)),
    0,
  );
  const takenOut = entries.reduce((sum, { dollars }) => sum - Math.min(0, dollars), 0);
  return { fees: cents(fees), takenOut: cents(takenOut) };
};
