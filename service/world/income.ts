import { closeTime, dateOf, isMonthStart, isPayday } from './calendar.ts';
import { TREASURY_YIELD } from './catalogue.ts';
import { priceOf } from './market.ts';
import { cents, today, unitsOf } from './portfolio.ts';
import { newId } from './settlement.ts';
import type { Movement, World } from './types.ts';

type Income = { isDue: (day: number) => boolean; rate: number };

/** Income of strategies: payment days, and the rate as a fraction of the holding's value. */
const INCOME: Record<string, Income> = {
  steadyline: { isDue: isPayday, rate: 0.0085 },
  'velor-treasury': { isDue: isMonthStart, rate: TREASURY_YIELD / 12 },
};

export const paysMonthly = (strategy: string) => INCOME[strategy]?.isDue === isMonthStart;

/** The date of a strategy's next income. */
export const nextPayday = (world: World, strategy: string) => {
  const isDue = INCOME[strategy]?.isDue ?? isPayday;
  let day = today(world) + 1;
  while (!isDue(day)) day++;
  return new Date(dateOf(day)).toISOString().slice(0, 10);
};

/** Latest payments of a strategy per dollar invested, newest first. */
export const latestIncome = (world: World, strategy: string, count: number) => {
  const { isDue, rate } = INCOME[strategy] ?? { isDue: isPayday, rate: 0 };
  const paydays = Array.from({ length: today(world) + 1 }, (_, day) => day).filter(isDue);
  return paydays
    .toReversed()
    .slice(0, count)
    .map((day) => ({ time: closeTime(day), rate }));
};

/** Income is reinvested at once. Prices already include it, so the ledger gets no entry. */
export const payDividends = (world: World, day: number): Movement[] => {
  if (!isMonthStart(day)) return [];
  const due = Object.entries(INCOME).filter(([, { isDue }]) => isDue(day));
  const paid = world.accounts.flatMap(({ accountId }) =>
    due.flatMap(([strategy, { rate }]): Movement[] => {
      const amount = cents(unitsOf(world, accountId, strategy, day - 1) * priceOf(strategy, day) * rate);
      if (amount <= 0) return [];
      const id = newId('div');
      const time = closeTime(day);
      const parts = [{ strategy, amount, percent: 1 }];
      const common = { id, systemIntentId: id, accountId, kind: 'dividend', status: 'Completed' } as const;
      return [{ ...common, from: strategy, to: strategy, amount, parts, created: time, due: time, done: time }];
    }),
  );
  world.movements.push(...paid);
  return paid;
};
