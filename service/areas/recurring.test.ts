import { runQuery, call, type RunningService, startService } from '../testing';
import { contributionLimit } from '../world/contributions';
import { isFirstFunding } from './movements';

let service: RunningService;
beforeEach(async () => {
  service = await startService();
});
afterEach(() => service.stop());

const order = {
  amount: 250,
  destinations: [{ destination: 'corestone', amount: 250, percent: 100 }],
  style: 'interval',
  intervalCount: 1,
  dayOfWeek: 'Tuesday',
};

const create = ({ bankId = 'bank-B1', ...transfer }: { bankId?: string; [field: string]: unknown }) =>
  call(service, `/transfer/${bankId}/recurring`, {
    signedInAs: 'ben@example.com',
    body: { transfer: { ...order, ...transfer } },
  });

test('a repeated request id creates one recurring deposit, which runs on its day', async () => {
  const [first, again] = await Promise.all([create({ requestId: 'one' }), create({ requestId: 'one' })]);
  expect(first).toMatchObject({ success: true, summary: { accountId: 'B1' } });
  expect(again).toEqual(first);
  expect(await create({ requestId: 'two' })).toMatchObject({ success: false });

  const paid = () => service.world.movements.filter(({ recurringId }) => recurringId === first.summary.id);
  service.passDays(1);
  expect(paid()).toHaveLength(0);
  service.passDays(1);
  expect(paid()).toMatchObject([{ amount: 250, status: 'Pending' }]);
  service.passDays(5);
  expect(paid()).toMatchObject([{ status: 'Completed' }, { status: 'Pending' }]);
});

test('a recurring deposit has a receipt before its first run', async () => {
  const { summary } = await create({});
  const receipt = `{ transactionHistory(accountId: "B1", movementId: "${summary.id}") { isRecurring isCancellable header } }`;
  const reply = await fetch(`${service.url}/graphql`, {
    method: 'POST',
    headers: { authorization: `Bearer ${service.tokenFor('ben@example.com')}`, 'content-type': 'application/json' },
    body: JSON.stringify({ query: receipt }),
  });
  expect((await reply.json()).data.transactionHistory).toEqual({
    isRecurring: true,
    isCancellable: false,
    header: '$250 recurring transfer',
  });
});

test('a request id used for a different request gets the first answer', async () => {
  const first = await create({ requestId: 'one' });
  const reply = await fetch(`${service.url}/cash/cancel/nothing?requestId=one`, {
    method: 'DELETE',
    headers: { authorization: `Bearer ${service.tokenFor('ben@example.com')}` },
  });
  expect(await reply.json()).toEqual(first);
});

const levelfill = (fields: object = {}) => ({
  id: 'level',
  accountId: 'B1',
  bankId: 'bank-B1',
  amount: 0,
  levelfill: { min: 0, max: 10_000 },
  parts: [{ strategy: 'cash', amount: 0, percent: 1 }],
  schedule: { style: 'interval' as const, intervalCount: 1, dayOfWeek: 'Tuesday' },
  planned: service.world.now,
  status: 'active' as const,
  created: service.world.now,
  ...fields,
});
const moved = () =>
  service.world.movements.filter(({ recurringId }) => recurringId === 'level').map(({ amount }) => amount);

test('a Levelfill moves the amount above its level once, and again after new income', () => {
  const { world, passDays } = service;
  const bank = world.banks.find(({ id }) => id === 'bank-B1')!;
  world.recurring.push(levelfill());
  passDays(25);
  expect(moved()).toEqual([4250 + bank.income, bank.income]);
});

test('a Levelfill respects its limits, and a broken link moves nothing', () => {
  const { world, passDays } = service;
  const bank = world.banks.find(({ id }) => id === 'bank-B1')!;
  Object.assign(bank, { balance: 110_000.5, income: 0, linkStatus: 'authInvalid' });
  world.recurring.push(levelfill());
  passDays(5);
  expect(moved()).toEqual([]);
  bank.linkStatus = 'linked';
  passDays(10);
  expect(moved()).toEqual([100_000]);
});

test('a paused transfer skips its runs for good', () => {
  const { world, passDays } = service;
  const transfer = { ...levelfill(), status: 'paused' as 'active' | 'paused' };
  world.recurring.push(transfer);
  passDays(10);
  expect(transfer.planned).toBeGreaterThan(world.now);
  transfer.status = 'active';
  expect(moved()).toEqual([]);
  passDays(5);
  expect(moved()).toHaveLength(1);
});

test('a transfer changed on its day doesn’t run twice on it', async () => {
  service.passDays(1);
  const first = await create({ dayOfWeek: 'Monday' });
  const amounts = () =>
    service.world.movements
      .filter(({ recurringId, accountId }) => recurringId && accountId === 'B1')
      .map(({ amount }) => amount);
  expect(amounts()).toEqual([250]);
  expect(
    await create({ dayOfWeek: 'Monday', amount: 300, ...to('corestone', 300), replaceExisting: true }),
  ).toMatchObject({
    success: true,
  });
  expect(first.success).toBe(true);
  expect(amounts()).toEqual([250]);
});

const to = (destination: string, amount: unknown = 250) => ({ destinations: [{ destination, amount }] });

test.each<[string, Parameters<typeof create>[0]]>([
  ['no weekday', { dayOfWeek: 'Someday' }],
  ['no day of a month', { style: 'days', days: [0] }],
  ['no amount', { amount: 'much' }],
  ['less than a recurring deposit may be', { amount: 50, ...to('corestone', 50) }],
  ['an unknown strategy', to('nowhere')],
  ['a strategy that starts higher', to('grovehouse')],
  ['parts that do not add up', to('corestone', 900)],
  ['parts of no amount', to('corestone', null)],
  ['no parts', { destinations: 'corestone' }],
  ['somebody else’s bank', { bankId: 'bank-A1' }],
])('%s is refused, and nothing changes', async (_, wrong) => {
  const state = JSON.stringify(service.world);
  expect(await create(wrong)).toMatchObject({ success: false });
  expect(JSON.stringify(service.world)).toBe(state);
});

test('recurring deposits into an IRA count for their year, and stop at its limit', () => {
  const { world, passDays } = service;
  const remaining = () =>
    contributionLimit(world, service.findInvestor('ada@example.com')!, 2026).remainingContribution;
  expect(remaining()).toBe(4000);
  passDays(5);
  expect(remaining()).toBe(3900);
  world.recurring.find(({ accountId }) => accountId === 'A2')!.amount = 3000;
  passDays(10);
  expect(remaining()).toBe(900);
});

const announced = async () => {
  const query = '{ upcomingInvestmentScreen(accountId: "A2") { primaryText subText } }';
  return Object.values(
    (await runQuery(query, 'ada@example.com', service.backend)).upcomingInvestmentScreen ?? {},
  ).join();
};

const readSchedule = async () => {
  const { userSlimHistory, recurringTransfer } = await runQuery(
    `{ userSlimHistory { rows { header subheader tag { text } } }
      recurringTransfer { recurring { nextRun uiSummary uiDetails { value extraInfo { body } } } } }`,
    'ada@example.com',
    service.backend,
  );
  return JSON.stringify([userSlimHistory.rows.slice(0, 2), recurringTransfer.recurring]).replaceAll('\u00A0', ' ');
};

test('a transfer above the IRA limit rests until the next year, and says so', async () => {
  const { world, passDays } = service;
  const transfer = world.recurring.find(({ accountId }) => accountId === 'A2')!;
  transfer.amount = 2500;
  expect(await announced()).toBe('$2,500 will be invested,March 18, 2026');
  passDays(3);
  expect(await announced()).toBe('');
  expect(await readSchedule()).toMatch(
    /Rests until Jan 6: 2026 limit reached.*You can still contribute \$1,500 for 2026/,
  );
  const paid = () => world.movements.filter(({ recurringId }) => recurringId === transfer.id).length;
  while (new Date(world.now).getUTCFullYear() === 2026) passDays(1);
  expect(paid()).toBe(1);
  passDays(3);
  expect(paid()).toBe(2);
  expect(await readSchedule()).toContain('Next Jan 13');
});

test('a transfer rests while its account accepts no deposits, without naming a date', async () => {
  const { world, passDays, findInvestor } = service;
  const ada = findInvestor('ada@example.com')!;
  const transfer = world.recurring.find(({ accountId }) => accountId === 'A2')!;
  const paid = () => world.movements.filter(({ recurringId }) => recurringId === transfer.id).length;
  ada.restrictions = [{ accountId: 'A2', type: 'no_deposit', reason: 'review' }];
  passDays(5);
  expect(paid()).toBe(0);
  expect(await announced()).toBe('');
  expect(await readSchedule()).toMatch(/Weekly on Wednesdays · Account on hold.*"nextRun":null/);
  ada.restrictions = [];
  expect(await readSchedule()).toContain('Next Mar 25');
  expect(await announced()).toMatch(/March 25/);
  transfer.status = 'paused';
  expect(await announced()).toBe('');
  transfer.status = 'active';
  passDays(5);
  expect(paid()).toBe(1);
});

test('a run that fails because of a broken link is an issue, and doesn’t count as the first deposit', async () => {
  const { world, backend, passDays, findInvestor } = service;
  const ada = findInvestor('ada@example.com')!;
  Object.assign(world, { movements: [], rollovers: [] });
  world.banks.find(({ id }) => id === 'bank-A2')!.linkStatus = 'authInvalid';
  passDays(3);
  expect(await readSchedule()).toMatch(/Waits for your bank’s link.*\$100 deposit.*Mar 18.*Issue/);
  expect(contributionLimit(world, ada, 2026).remainingContribution).toBe(7500);
  expect(await runQuery('{ fundingMinimumDepositAmount(accountId: "A2") }', ada.email, backend)).toEqual({
    fundingMinimumDepositAmount: 500,
  });
  expect(isFirstFunding(backend.contextFor(ada))).toBe(true);
});
