import { findStrategy, securities } from './catalogue.ts';
import { closeOf, priceOf } from './market.ts';
import { cents, holdingsOf, periodDays, type PeriodKey, roundFraction, today, unitsOf, valueOf } from './portfolio.ts';
import type { Security, World } from './types.ts';

/** Security in a strategy, as held in an account. */
export interface PositionInStrategy {
  id: string;
  strategy: string;
  security: Security;
  /** Fraction of the strategy. */
  weight: number;
  amount: number;
  day: { dollars: number; percent: number };
  /** Since the investor's first deposit into the strategy. */
  gain: { dollars: number; percent: number };
  /** Price change of the security over the past year. */
  year: number;
}

const bySymbol = new Map(securities.map((security) => [security.symbol, security]));

export const findSecurity = (symbol: string) => bySymbol.get(symbol);

/** Price change of a security over a period, as a fraction. */
export const securityChange = (world: World, symbol: string, period: PeriodKey) => {
  const [from, to] = periodDays(world.now, period);
  return roundFraction(closeOf(symbol, to) / closeOf(symbol, from) - 1);
};

const gainOf = (world: World, accountId: string, strategy: string, symbol: string, shares: number) => {
  const entries = holdingsOf(world, [accountId], [strategy]).flatMap((holding) => holding.entries);
  const paid = entries.reduce((sum, { units, day }) => sum + units * shares * closeOf(symbol, day), 0);
  const worth = entries.reduce((sum, { units }) => sum + units, 0) * shares * closeOf(symbol, today(world));
  return { dollars: cents(worth - paid), percent: paid > 0 ? (worth - paid) / paid : 0 };
};

export const positionsOf = (world: World, accountId: string, strategy: string): PositionInStrategy[] => {
  const day = today(world);
  const value = valueOf(world, accountId, strategy);
  // Units bought at today's close have no change yet.
  const unitsBefore = unitsOf(world, accountId, strategy, day - 1);
  const price = priceOf(strategy, day);
  return Object.entries(findStrategy(strategy)?.basket ?? {})
    .map(([symbol, shares]) => {
      const [before, now] = [closeOf(symbol, day - 1), closeOf(symbol, day)];
      const weight = (shares * now) / price;
      return {
        id: `${strategy}:${symbol}`,
        strategy,
        security: findSecurity(symbol)!,
        weight,
        amount: cents(value * weight),
        day: { dollars: cents(unitsBefore * shares * (now - before)), percent: roundFraction(now / before - 1) },
        gain: gainOf(world, accountId, strategy, symbol, shares),
        year: securityChange(world, symbol, 'y1'),
      };
    })
    .toSorted((a, b) => b.weight - a.weight);
};

/** Weights by sector, the largest first. */
export const sectorsOf = (world: World, strategy: string) => {
  const day = today(world);
  const weights = new Map<string, number>();
  const price = priceOf(strategy, day);
  for (const [symbol, shares] of Object.entries(findStrategy(strategy)?.basket ?? {})) {
    const { sector } = findSecurity(symbol)!;
    weights.set(sector, (weights.get(sector) ?? 0) + (shares * closeOf(symbol, day)) / price);
  }
  return [...weights].toSorted(([, a], [, b]) => b - a);
};
