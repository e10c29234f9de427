import { strategies } from './catalogue';
import { advance } from './clock';
import { createWorld } from './create';
import { priceDuring, priceOf } from './market';
import {
  accountTotal,
  cents,
  holdingsOf,
  performanceOf,
  periodKeys,
  rowsOf,
  strategyKeys,
  today,
  totalOn,
  valueOf,
} from './portfolio';

const ids = ['A1', 'A2', 'A3'];

test('demo accounts start with the expected balances', () => {
  const world = createWorld();
  expect(ids.map((id) => accountTotal(world, id))).toEqual([35765.49, 10391.72, 12431.84]);
  const all = holdingsOf(world, ids);
  expect(totalOn(all, today(world))).toBe(58589.05);
  expect(performanceOf(world, all, 'YTD')).toEqual({ percent: 0.047297, dollars: 2576.54 });
});

test('a closed demo account is emptied into its bank on its closing date', () => {
  const world = createWorld();
  const { closedAt } = world.accounts.find(({ accountId }) => accountId === 'AH4')!;
  const sales = world.movements.filter(({ accountId, kind }) => accountId === 'AH4' && kind === 'withdrawal');
  expect(sales).toEqual([expect.objectContaining({ from: 'steadyline', to: 'bank-AH4', done: closedAt })]);
  expect(accountTotal(world, 'AH4')).toBe(0);
});

test.each([0, 1, 30])('totals and dollar changes add up after %i days', (days) => {
  const world = createWorld();
  advance(world, days);
  const total = (accounts: string[], keys?: string[]) => totalOn(holdingsOf(world, accounts, keys), today(world));
  expect(cents(ids.reduce((sum, id) => sum + total([id]), 0))).toBe(total(ids));
  for (const id of ids) {
    expect(cents(strategyKeys.reduce((sum, key) => sum + valueOf(world, id, key), 0))).toBe(total([id]));
  }
  for (const period of periodKeys) {
    const dollars = (accounts: string[], keys?: string[]) =>
      performanceOf(world, holdingsOf(world, accounts, keys), period).dollars;
    expect(cents(ids.reduce((sum, id) => sum + dollars([id]), 0))).toBe(dollars(ids));
    for (const id of ids) {
      expect(cents(strategyKeys.reduce((sum, key) => sum + dollars([id], [key]), 0))).toBe(dollars([id]));
    }
  }
});

test('rows of a day run from close to close and end with the day’s change', () => {
  const world = createWorld();
  const scope = holdingsOf(world, ['A1'], ['corestone']);
  const rows = rowsOf(world, scope, 'd1');
  expect(rows[0]).toMatchObject({ dollars: 0, percent: 0, total: totalOn(scope, today(world) - 1) });
  expect(rows.at(-1)).toMatchObject({ total: 25598.73, dollars: 376.63, time: world.now });
  expect(rows.map(({ time }) => time)).toEqual(rows.map(({ time }) => time).toSorted((a, b) => a - b));
});

test('each strategy has a curve of its own during a day', () => {
  const day = today(createWorld());
  const curveOf = ({ key }: (typeof strategies)[number]) => {
    const [before, close] = [priceOf(key, day - 1), priceOf(key, day)];
    return [0.25, 0.5, 0.75, 1].map((part) => ((priceDuring(key, day, part) - before) / (close - before)).toFixed(2));
  };
  const curves = strategies.map((strategy) => curveOf(strategy).join(' '));
  expect(new Set(curves).size).toBe(strategies.length);
  expect(curves.every((curve) => curve.endsWith(' 1.00'))).toBe(true);
});

test('accounts and banks of demo investors have unique ids', () => {
  const { accounts, banks } = createWorld();
  const ids = [...accounts.map(({ accountId }) => accountId), ...banks.map(({ id }) => id)];
  expect(ids.filter((id, place) => ids.indexOf(id) !== place)).toEqual([]);
});
