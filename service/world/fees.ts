import { ownerOf } from './accounts.ts';
import { closeTime, isPayday } from './calendar.ts';
import { findStrategy } from './catalogue.ts';
import { type Expenses, expensesOf } from './expenses.ts';
import { priceOf } from './market.ts';
import { cents, holdingsOf, periodDays, strategyKeys, today, totalOn, unitsFor } from './portfolio.ts';
import { newId } from './settlement.ts';
import type { Account, Movement, Part, World } from './types.ts';

/** Yearly platform fee as a fraction of the invested money. The tier depends on the account's net deposits. */
export const feeTiers = [
  { from: 0, rate: 0.006 },
  { from: 100_000, rate: 0.005 },
  { from: 250_000, rate: 0.004 },
];

/** Fraction of the platform fee that applies to a strategy. Default: 1. */
const feeShares: Record<string, number> = { cash: 0, 'velor-passive': 0 };

/** Fraction of the fee that is waived for now. */
const waivedShares: Record<string, number> = { uplands: 0.5 };

/** Amount that a movement brings into its account from outside, negative when it takes money out. */
const netInflowOf = ({ kind, to, amount }: Movement) => {
  if (kind === 'deposit' || kind === 'rollover') return amount;
  return kind === 'withdrawal' && to !== 'cash' ? -amount : 0;
};

const netDeposits = (world: World, { accountId }: Account, day: number) =>
  cents(
    world.movements
      .filter((m) => m.accountId === accountId && m.status === 'Completed' && (m.done ?? 0) <= closeTime(day))
      .reduce((sum, movement) => sum + netInflowOf(movement), 0),
  );

export interface StrategyFee {
  strategy: string;
  amount: number;
  /** Fraction of the total. */
  share: number;
  /** Rate before waivers. */
  fullRate: number;
  rate: number;
  expenses: Expenses;
  /** Return of the past year after all fees. */
  netReturn: number;
}

const pastYearOf = (world: World, strategy: string) => {
  const [first, last] = periodDays(world.now, 'y1');
  return priceOf(strategy, last) / priceOf(strategy, first) - 1;
};

const heldOn = (world: World, { accountId }: Account, day: number) =>
  strategyKeys.map((strategy) => ({ strategy, amount: totalOn(holdingsOf(world, [accountId], [strategy]), day) }));

/**
 * Fees of an account for its current strategies, or for a planned investment. Without an account the first tier
 * applies. All figures about fees come from here.
 */
export const fees = (
  world: World,
  account?: Account,
  destinations: Pick<Part, 'strategy' | 'amount'>[] = [],
  day = today(world),
) => {
  const paidIn = account ? netDeposits(world, account, day) : 0;
  const tier = feeTiers.findLast(({ from }) => paidIn >= from) ?? feeTiers[0]!;
  const { feeWaivedUntil = 0 } = (account && ownerOf(world, account.accountId)) ?? {};
  const isWaived = feeWaivedUntil > closeTime(day);

  const rateOf = (strategy: string) => {
    const fullRate = tier.rate * (feeShares[strategy] ?? 1);
    return { fullRate, rate: isWaived ? 0 : fullRate * (1 - (waivedShares[strategy] ?? 0)) };
  };
  const feeOf = (strategy: string, amount = 0, share = 0): StrategyFee => {
    const expenses = expensesOf(strategy);
    const { fullRate, rate } = rateOf(strategy);
    const netReturn = pastYearOf(world, strategy) - rate - expenses.total;
    return { strategy, amount, share, fullRate, rate, expenses, netReturn };
  };

  const planned = destinations.filter(({ strategy }) => strategy === 'cash' || findStrategy(strategy));
  const parts = destinations.length ? planned : account ? heldOn(world, account, day) : [];
  const total = parts.reduce((sum, { amount }) => sum + amount, 0);
  const rows = parts
    .filter(({ amount }) => amount > 0)
    .map((part) => feeOf(part.strategy, part.amount, part.amount / total));
  const yearly = (rate: 'rate' | 'fullRate') => cents(rows.reduce((sum, row) => sum + row.amount * row[rate], 0));
  return {
    /** Reached by the account's net deposits. */
    tier,
    /** Rate of the tier, or 0 while the whole fee is waived. */
    rate: isWaived ? 0 : tier.rate,
    waivedUntil: isWaived ? feeWaivedUntil : undefined,
    rows,
    /** Fee of any strategy, whether money is in it or not. */
    feeOf,
    /** Dollars a year, with and without waivers. */
    yearly: yearly('rate'),
    yearlyInFull: yearly('fullRate'),
    quarterly: cents(yearly('rate') / 4),
    /** Yearly costs of the strategies themselves, as a fraction. */
    expenses: total ? rows.reduce((sum, row) => sum + row.share * row.expenses.total, 0) : 0,
  };
};

/** Takes a quarter of the yearly fee from cash, and the rest from the largest strategy. */
const chargeFee = (world: World, account: Account, day: number): Movement | undefined => {
  const { accountId } = account;
  const { quarterly, rows } = fees(world, account, [], day);
  if (quarterly <= 0) return undefined;
  const cash = rows.find(({ strategy }) => strategy === 'cash')?.amount ?? 0;
  const [largest] = rows.filter(({ strategy }) => strategy !== 'cash').toSorted((a, b) => b.amount - a.amount);
  const fromCash = Math.min(cash, quarterly);
  const parts = [
    { strategy: 'cash', amount: fromCash },
    { strategy: largest!.strategy, amount: cents(quarterly - fromCash) },
  ]
    .filter(({ amount }) => amount > 0)
    .map((part) => ({ ...part, percent: part.amount / quarterly }));
  const id = newId('fee');
  const time = closeTime(day);
  for (const { strategy, amount } of parts) {
    world.entries.push({
      accountId,
      strategy,
      day,
      units: -unitsFor(world, accountId, strategy, amount, day),
      dollars: 0,
      movementId: id,
    });
  }
  return {
    id,
    systemIntentId: id,
    accountId,
    kind: 'fee',
    from: parts[0]!.strategy,
    to: 'outside',
    amount: quarterly,
    parts,
    status: 'Completed',
    created: time,
    due: time,
    done: time,
  };
};

/** Charged on the first trading day of a quarter. */
export const chargeFees = (world: World, day: number): Movement[] => {
  if (!isPayday(day)) return [];
  const charged = world.accounts.flatMap((account) =>
    account.paysFees && account.active ? (chargeFee(world, account, day) ?? []) : [],
  );
  world.movements.push(...charged);
  return charged;
};
