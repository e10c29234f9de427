import type { Movement, World } from '../world/types.ts';
import { cents } from '../world/portfolio.ts';
import { dollars, placeName, shortDate, unbroken } from '../world/wording.ts';

const sumOf = (movements: Movement[]) => dollars(cents(movements.reduce((sum, { amount }) => sum + amount, 0)));

const sentenceFor = (world: World, sales: Movement[]) => {
  const [{ accountId, to }] = sales as [Movement];
  const byDay = [...Map.groupBy(sales, ({ due }) => due)].toSorted(([a], [b]) => a - b);
  const start = `${sumOf(sales)} on its way to ${placeName(world, accountId, to)}`;
  if (byDay.length === 1) return `${start}, ${unbroken(`expected ${shortDate(byDay[0]![0])}`)}`;
  const parts = byDay.map(([due, those]) => unbroken(`${sumOf(those)} by ${shortDate(due)}`));
  return `${start}: ${parts.join(', ')}`;
};

/** Of what was in closed accounts nothing else at home speaks until it has arrived. */
export const moneyLeaving = (world: World, movements: Movement[]) => {
  const sales = movements.filter(({ isFinal, status }) => isFinal && status === 'Pending');
  if (!sales.length) return null;
  const byBank = [...Map.groupBy(sales, ({ to }) => to).values()];
  return {
    title: byBank.map((those) => sentenceFor(world, those)).join('\n'),
    link: 'velorinvest://velornative/activity-center',
  };
};
