import { ownerOf } from './accounts.ts';
import { assetTypeOfKey } from './catalogue.ts';
import { isEligible, relevantMinimum } from './orders.ts';
import type { Account, World } from './types.ts';

/** Recommended split for each investing style, as shares by strategy. */
const mixes: Record<string, Record<string, number>> = {
  conservative: { 'velor-passive': 0.3, steadyline: 0.4, grovehouse: 0.1, cash: 0.2 },
  moderate: { corestone: 0.3, 'velor-passive': 0.25, steadyline: 0.2, grovehouse: 0.1, cash: 0.1, coinvault: 0.05 },
  aggressive: { corestone: 0.4, uplands: 0.2, 'velor-passive': 0.1, steadyline: 0.1, coinvault: 0.1, grovehouse: 0.1 },
};

/** Smaller parts are merged into the others. */
const LEAST_PART = 100;

export const investingStyleOf = (world: World, { accountId }: Account) => {
  const profile = ownerOf(world, accountId)?.profiles.find((entry) => entry.accountId === accountId);
  const style = profile?.answers.investingStyle;
  return typeof style === 'string' && style in mixes ? style : 'moderate';
};

const normalizeShares = (shares: [string, number][]) => {
  const total = shares.reduce((sum, [, share]) => sum + share, 0);
  return shares.map(([key, share]): [string, number] => [key, share / total]);
};

/** Rounds to cents that add up: the largest part takes the difference. */
const roundToCents = (shares: [string, number][], amount: number) => {
  const parts = shares.map(([strategyKey, share]) => ({ strategyKey, cents: Math.round(amount * share * 100) }));
  const largest = parts.reduce((most, part) => (part.cents > most.cents ? part : most));
  largest.cents += Math.round(amount * 100) - parts.reduce((sum, { cents }) => sum + cents, 0);
  return parts.map(({ strategyKey, cents }) => ({ strategyKey, value: cents / 100 }));
};

/** Recommended shares by strategy for an account, whatever the amount. */
export const recommendedShares = (world: World, account: Account, without: readonly string[] = []) =>
  normalizeShares(
    Object.entries(mixes[investingStyleOf(world, account)]!).filter(
      ([key]) => isEligible(account, key) && !without.includes(assetTypeOfKey(key)),
    ),
  );

/**
 * Recommended split of an amount. Excluded asset types, and strategies whose part would be below the minimum, leave their
 * share to the others.
 */
export const recommend = (world: World, account: Account, amount: number, without: readonly string[] = []) => {
  let shares = recommendedShares(world, account, without);
  const reach = ([key, share]: [string, number]) =>
    (amount * share) / Math.max(relevantMinimum(world, account, key), LEAST_PART);
  while (shares.length > 1) {
    const [weakest] = shares.toSorted((a, b) => reach(a) - reach(b));
    if (reach(weakest!) >= 1) break;
    shares = normalizeShares(shares.filter((part) => part !== weakest));
  }
  return shares.length ? roundToCents(shares, amount) : [];
};
