import { cents } from '../world/portfolio.ts';
import type { Movement, World } from '../world/types.ts';
import { dollars, exactDollars, placeName, shortDate, unbroken } from '../world/wording.ts';

const sumOf = (movements: Movement[]) => cents(movements.reduce((sum, { amount }) => sum + amount, 0));

/** Money on its way to one bank: a sentence for a single date, else a line for each date. */
const textOf = (world: World, sales: Movement[]) => {
  const [{ accountId, to, due }] = sales as [Movement];
  const start = `on its way to ${placeName(world, accountId, to)}`;
  const byDay = [...Map.groupBy(sales, (sale) => sale.due)].toSorted(([a], [b]) => a - b);
  if (byDay.length === 1) return `${dollars(sumOf(sales))} ${start}, ${unbroken(`expected ${shortDate(due)}`)}`;
  const lines = byDay.map(([day, those]) => `${exactDollars(sumOf(those))} by ${shortDate(day)}`);
  return [`${exactDollars(sumOf(sales))} ${start}`, ...lines].join('\n');
};

/** Notice about money from closed accounts, which no other part of the home page shows until it arrives. */
export const moneyLeaving = (world: World, movements: Movement[]) => {
  const sales = movements.filter(({ isFinal, status }) => isFinal && status === 'Pending');
  if (!sales.length) return null;
  const byBank = [...Map.groupBy(sales, ({ to }) => to).values()];
  const title = byBank.map((those) => textOf(world, those)).join('\n');
  return { title, link: 'velorinvest://velornative/activity-center' };
};
