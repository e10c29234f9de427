import { runQuery } from '../testing';

test('the projection starts at today’s balances and includes recurring transfers', async () => {
  const { velorFuture, ideal, current, wished } = await runQuery(
    `{ velorFuture(accountId: "B1") { chart { currentAge } portfolioMeta { idealBalance currentBalance velorCashValue }
         checklist { items { id completed } } }
       ideal: velorFutureChart(accountId: "B1", type: "ideal") { x y }
       current: velorFutureChart(accountId: "B1", type: "current") { x y }
       wished: velorFutureChart(accountId: "B1", type: "current", P: 1000, r: 0, M: 10) { x y } }`,
    'ben@example.com',
  );
  const { idealBalance, currentBalance } = velorFuture.portfolioMeta;
  expect(velorFuture.chart.currentAge).toBe(51);
  expect(velorFuture.checklist.items.map(({ completed }: any) => completed)).toEqual([false, false, false]);
  expect([ideal[0].y, current[0].y]).toEqual([idealBalance, currentBalance]);
  expect(ideal).toHaveLength(41);
  expect(wished.slice(0, 3)).toEqual([0, 1, 2].map((x) => ({ x, y: 1000 + 520 * x })));
});

test('the line of a benchmark’s day ends at its change', async () => {
  const { strategyBenchmarks } = await runQuery(
    '{ strategyBenchmarks { oneDay { strategy { percentChange sparkline { points { x y } } } } } }',
    'ada@example.com',
  );
  for (const { strategy } of strategyBenchmarks.oneDay) {
    expect(strategy.sparkline.points[0]).toEqual({ x: 0, y: 0 });
    expect(strategy.sparkline.points.at(-1)).toEqual({ x: 1, y: strategy.percentChange });
  }
});
