import { contributionLimit, isIra, openContributionYears } from './contributions.ts';
import { fees } from './fees.ts';
import { limitsOf } from './limits.ts';
import { cents, valueOf } from './portfolio.ts';
import type { Account, Investor, Part, World } from './types.ts';

const sum = (parts: Part[], isCounted: (part: Part) => boolean) =>
  parts.filter(isCounted).reduce((total, { amount }) => total + amount, 0);

/** Cash that is missing for the first quarterly fee after a deposit. */
const missingReserve = (world: World, account: Account, parts: Part[]) => {
  const cash = valueOf(world, account.accountId, 'cash') + sum(parts, ({ strategy }) => strategy === 'cash');
  return Math.max(0, cents(fees(world, account, parts).quarterly - cash));
};

/**
 * Adds the missing cash for the first fee to a deposit. If that would exceed the deposit limit, returns the fee as
 * `flagged` instead.
 */
export const withCashReserve = (
  world: World,
  investor: Investor,
  account: Account,
  parts: Part[],
  contributionYear?: number | null,
) => {
  const missing = missingReserve(world, account, parts);
  if (!missing) return { parts, flagged: 0 };
  const amount = sum(parts, () => true);
  const year = contributionYear ?? openContributionYears(world).at(-1)!;
  const { maximumDeposit } = limitsOf(world, investor);
  const most = isIra(account) ? contributionLimit(world, investor, year).remainingContribution : maximumDeposit;
  if (amount + missing > most) return { parts, flagged: missing };

  const total = cents(amount + missing);
  const others = parts.filter(({ strategy }) => strategy !== 'cash');
  const cash = cents(missing + sum(parts, ({ strategy }) => strategy === 'cash'));
  return {
    parts: [...others, { strategy: 'cash', amount: cash, percent: 0 }].map((part) => ({
      ...part,
      percent: part.amount / total,
    })),
    flagged: 0,
  };
};
