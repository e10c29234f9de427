/*
 * Checks that listOdds drops buckets without a chance, orders the rest by minimum and shortens
 * amounts and odds.
 */
import { listOdds } from './odds';

test('odds are abbreviated, and sorted by the smallest reward', () => {
  const buckets = [
    { min: 500, max: 1_000_000, probability: 0.0001 },
    { min: 1000, max: 10_000, probability: 0.05 },
    { min: 10, max: 100, probability: 0.25 },
    { min: 5, max: 999_999, probability: 0.001 },
    { min: 1, max: 2, probability: 0 },
  ];
  // 999,999 is divided by 1000 twice and rounds to $1m; 1 / 0.25 stays below 10 and keeps two
  // decimals.
  expect(listOdds(buckets).map(({ amount, chance }) => `${amount}, ${chance}`)).toEqual([
    '$5 - $1m, 1 in 1k',
    '$10 - $100, 1 in 4.00',
    '$500 - $1m, 1 in 10k',
    '$1k - $10k, 1 in 20',
  ]);
});
