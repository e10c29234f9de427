import type { Movement, World } from '../world/types.ts';
import { cents } from '../world/portfolio.ts';
import { dollars, exactDollars, placeName, shortDate, unbroken } from '../world/wording.ts';

const sumOf = (movements: Movement[]) => cents(movements.reduce((sum, { amount }) => sum + amount, 0));

/** The page that a press opens names the banks of each sum: long names would hide when the money comes. */
const textOf = (world: World, sales: Movement[]) => {
  const [{ accountId, to, due }] = sales as [Movement];
  const byDay = [...Map.groupBy(sales, (sale) => sale.due)].toSorted(([a], [b]) => a - b);
  if (byDay.length > 1) {
    const lines = byDay.map(([day, those]) => `${exactDollars(sumOf(those))} by ${shortDate(day)}`);
    return [`${exactDollars(sumOf(sales))} on its way to you`, ...lines].join('\n');
  }
  const hasOneBank = sales.every((sale) => sale.to === to);
  const place = hasOneBank ? placeName(world, accountId, to) : 'your banks';
  return `${dollars(sumOf(sales))} on its way to ${place}, ${unbroken(`expected ${shortDate(due)}`)}`;
};

/** Of what was in closed accounts nothing else at home speaks until it has arrived. */
export const moneyLeaving = (world: World, movements: Movement[]) => {
  const sales = movements.filter(({ isFinal, status }) => isFinal && status === 'Pending');
  if (!sales.length) return null;
  return { title: textOf(world, sales), link: 'velorinvest://velornative/activity-center' };
};
