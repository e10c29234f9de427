import type { Movement, World } from '../world/types.ts';
import { cents } from '../world/portfolio.ts';
import { dollars, exactDollars, placeName, shortDate, unbroken } from '../world/wording.ts';

const sumOf = (movements: Movement[]) => cents(movements.reduce((sum, { amount }) => sum + amount, 0));

/** What goes to one bank: on one day in a sentence, else with a line for each day. */
const textOf = (world: World, sales: Movement[]) => {
  const [{ accountId, to, due }] = sales as [Movement];
  const start = `on its way to ${placeName(world, accountId, to)}`;
  const byDay = [...Map.groupBy(sales, (sale) => sale.due)].toSorted(([a], [b]) => a - b);
  if (byDay.length === 1) return `${dollars(sumOf(sales))} ${start}, ${unbroken(`expected ${shortDate(due)}`)}`;
  const lines = byDay.map(([day, those]) => `${exactDollars(sumOf(those))} by ${shortDate(day)}`);
  return [`${exactDollars(sumOf(sales))} ${start}`, ...lines].join('\n');
};

/** Of what was in closed accounts nothing else at home speaks until it has arrived. */
export const moneyLeaving = (world: World, movements: Movement[]) => {
  const sales = movements.filter(({ isFinal, status }) => isFinal && status === 'Pending');
  if (!sales.length) return null;
  const byBank = [...Map.groupBy(sales, ({ to }) => to).values()];
  const title = byBank.map((those) => textOf(world, those)).join('\n');
  return { title, link: 'velorinvest://velornative/activity-center' };
};
