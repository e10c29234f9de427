import { contributionLimit, isIra, limitsOf, openContributionYears } from './contributions.ts';
import { accountTotal, cents, valueOf } from './portfolio.ts';
import type { Account, Investor, Part, World } from './types.ts';

/** Of what is invested, each year. It is paid from the account's cash every quarter. */
export const PLATFORM_FEE = 0.006;

const sum = (parts: Part[], isCounted: (part: Part) => boolean) =>
  parts.filter(isCounted).reduce((total, { amount }) => total + amount, 0);

/** What is missing for the next quarter's fee once a deposit is invested. */
const missingReserve = (world: World, { accountId }: Account, parts: Part[]) => {
  const onTheWay = world.movements.filter(
    (m) => m.accountId === accountId && m.kind === 'deposit' && m.status === 'Pending',
  );
  const all = [...onTheWay.flatMap((movement) => movement.parts), ...parts];
  const cash = valueOf(world, accountId, 'cash');
  const invested = accountTotal(world, accountId) - cash + sum(all, ({ strategy }) => strategy !== 'cash');
  const needed = (invested * PLATFORM_FEE) / 4;
  return Math.max(0, cents(needed - cash - sum(all, ({ strategy }) => strategy === 'cash')));
};

/** A deposit with the cash for its fee, or the fee that there is no room for below the most that may be paid in. */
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
