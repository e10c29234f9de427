import { call, type RunningService, startService } from '../testing';
import { positionsOf } from '../world/holdings';
import { cents, holdingsOf, performanceOf } from '../world/portfolio';
import { startMovement } from '../world/settlement';

let service: RunningService;
beforeAll(async () => {
  service = await startService();
});
afterAll(() => service.stop());

const get = (path: string, query?: string) =>
  call(service, path, { signedInAs: 'ada@example.com', body: query ? { query } : undefined });
const runQuery = async (query: string) => (await get('/graphql', query)).data;

const periods = 'performance { periods { periodKey percentPerformance dollarChangePerformance } }';
const sum = (values: number[]) => cents(values.reduce((total, value) => total + value, 0));
const change = (of: any, key = 'YTD') => of.performance.periods.find(({ periodKey }: any) => periodKey === key);

test('all pages show the same balances', async () => {
  const { user } =
    await runQuery(`{ user { userCapital { total ${periods} } accounts { accountId cash accountCapital { total ${periods}
    strategyCapital { strategyKey value ${periods} } assetValues { value } strategyGroupingValues { value } } } } }`);
  expect(sum(user.accounts.map((account: any) => account.accountCapital.total))).toBe(user.userCapital.total);

  const { accounts: records } = await get('/user/v2/accounts');
  for (const { accountId, cash, accountCapital } of user.accounts) {
    const { total, strategyCapital, assetValues, strategyGroupingValues } = accountCapital;
    for (const list of [strategyCapital, assetValues, strategyGroupingValues]) {
      expect(sum(list.map(({ value }: any) => value))).toBe(total);
    }
    expect(strategyCapital[0]).toMatchObject({ strategyKey: 'cash', value: cash });
    expect(records.find((record: any) => record.accountId === accountId).cash).toBe(cash);
    const dollars = strategyCapital.map((strategy: any) => change(strategy).dollarChangePerformance);
    expect(sum(dollars)).toBe(change(accountCapital).dollarChangePerformance);
  }
});

test('cash that is being withdrawn still counts as owned, but not as available', async () => {
  const as = { signedInAs: 'ben@example.com' };
  const figures = async () => {
    const query = '{ user { accounts { cash accountCapital { total strategyCapital { value } } } } }';
    const { data } = await call(service, '/graphql', { ...as, body: { query } });
    const { accounts } = await call(service, '/user/v2/accounts', as);
    const { cash, accountCapital } = data.user.accounts[0];
    return { usable: [cash, accounts[0].cash], owned: accountCapital };
  };
  const before = await figures();
  startMovement(service.world, {
    accountId: 'B1',
    kind: 'withdrawal',
    from: 'cash',
    to: 'bank-B1',
    amount: 200,
    parts: [{ strategy: 'cash', amount: 200, percent: 1 }],
  });
  const usable = before.usable.map((cash) => cents(cash - 200));
  expect(await figures()).toEqual({ usable, owned: before.owned });
});

test('a strategy’s row, charts and holdings show the same change', async () => {
  const { account, strategyReports2, strategyHoldingFullList } = await runQuery(`{
    account(accountId: "A1") { accountCapital { strategyCapital { strategyKey value reportsJSON ${periods} } } }
    strategyReports2(accountId: "A1")
    strategyHoldingFullList(input: { accountId: "A1", strategyKey: "corestone" }) { holdings { ... on HoldingInfoType {
      performanceDetails { weighting { percent } oneDayPerformance { value } } } } } }`);
  const row = account.accountCapital.strategyCapital.find(({ strategyKey }: any) => strategyKey === 'corestone');
  const untyped = strategyReports2.find(({ strategyKey }: any) => strategyKey === 'corestone');
  expect(strategyReports2.some(({ strategyKey }: any) => strategyKey === 'cash')).toBe(false);

  const { percentPerformance, dollarChangePerformance } = change(row);
  const last = { positionValue: row.value, changeDollars: dollarChangePerformance, changePercent: percentPerformance };
  expect(row.reportsJSON.yearToDate.rows.at(-1)).toMatchObject(last);
  expect(untyped.reports.yearToDate.at(-1)).toMatchObject(last);

  // The last row is cash, which isn't part of the strategy.
  const details = strategyHoldingFullList.holdings
    .slice(0, -1)
    .map(({ performanceDetails }: any) => performanceDetails);
  expect(details.reduce((total: number, { weighting }: any) => total + weighting.percent, 0)).toBeCloseTo(1, 9);
  const oneDay = sum(details.map(({ oneDayPerformance }: any) => oneDayPerformance.value));
  expect(Math.abs(oneDay - change(row, 'd1').dollarChangePerformance)).toBeLessThan(0.05);
});

test('a purchase at the last close has no gain yet', async () => {
  const own = await startService();
  const oneDay = () => positionsOf(own.world, 'A1', 'corestone').reduce((total, { day }) => total + day.dollars, 0);
  own.passDays(1);
  const change = performanceOf(own.world, holdingsOf(own.world, ['A1'], ['corestone']), 'd1');
  expect(own.world.entries.findLast(({ accountId }) => accountId === 'A1')).toMatchObject({
    strategy: 'corestone',
    dollars: 500,
  });
  expect(Math.abs(oneDay() - change.dollars)).toBeLessThan(0.05);
  await own.stop();
});

test('all lists show the same pending transfer, before and after the close', async () => {
  const look = async () => {
    const { recentActivity, userSlimHistory, activityCenter, transactionHistory } = await runQuery(`{
      recentActivity(accountId: "A1") { rows { rowId tag { text } } }
      userSlimHistory { rows { rowId tag { text } } }
      activityCenter { activities { activityId showNotification } }
      transactionHistory(accountId: "A1", movementId: "A1-pending") { subheader isCancellable } }`);
    const { account } = await get('/account/A1');
    const tag = ({ rows }: any) => rows.find(({ rowId }: any) => rowId === 'A1-pending')?.tag.text;
    return {
      recent: tag(recentActivity),
      history: tag(userSlimHistory),
      center: activityCenter.activities.find(({ activityId }: any) => activityId === 'A1-pending').showNotification,
      receipt: transactionHistory,
      listed: account.pendingTransfers.map(({ summary }: any) => summary.id),
    };
  };
  const receipt = (subheader: string, isCancellable: boolean) => ({ subheader, isCancellable });
  expect(await look()).toEqual({
    recent: 'Pending',
    history: 'Pending',
    center: true,
    receipt: receipt('Pending', true),
    listed: ['A1-pending'],
  });
  service.passDays(1);
  expect(await look()).toEqual({
    recent: 'Completed',
    history: 'Completed',
    center: false,
    receipt: receipt('Completed', false),
    listed: [],
  });
});

const reportOf = async (email: string, accountId: string, strategy: string) => {
  const reply = await fetch(`${service.url}/graphql`, {
    method: 'POST',
    headers: { authorization: `Bearer ${service.tokenFor(email)}`, 'content-type': 'application/json' },
    body: JSON.stringify({
      query: `{ account(accountId: "${accountId}") { accountCapital { strategyCapital { strategyKey value reportsJSON } } } }`,
    }),
  });
  const { data } = (await reply.json()) as any;
  return data.account.accountCapital.strategyCapital.find(({ strategyKey }: any) => strategyKey === strategy);
};

test.each([
  ['ada@example.com', 'A1', 'corestone'],
  ['max@example.com', 'M1', 'corestone'],
  ['max@example.com', 'M1', 'steadyline'],
  ['max@example.com', 'M1', 'uplands'],
])(
  'net deposits of %s in %s %s are the same at the end of each period, and explain the balance',
  async (email, account, key) => {
    const { value, reportsJSON } = await reportOf(email, account, key);
    const { meta: _, lastYear: __, ...periodsUntilNow } = reportsJSON;
    const ends = Object.values<any>(periodsUntilNow).map(({ rows }) => rows.at(-1).netTransfers);
    expect(new Set(ends).size).toBe(1);
    for (const { meta } of Object.values<any>(periodsUntilNow)) {
      const amounts = meta.info.filter(({ format }: any) => format !== 'PercentDelta');
      expect(sum(amounts.map((line: any) => Number(line.value.replace(/[$,]/g, ''))))).toBe(value);
    }
  },
);
