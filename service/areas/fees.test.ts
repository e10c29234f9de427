import { createBackend } from '../backend';
import { runQuery } from '../testing';
import { interestPayments } from '../world/activity';
import { dateOf } from '../world/calendar';
import { fees } from '../world/fees';
import { openAccount } from '../world/openAccount';
import { accountTotal, today, unitsOf, valueOf } from '../world/portfolio';
import { payReward } from '../world/settlement';
import { longDate } from '../world/wording';
import { referralsRecord } from './referrals';

const FAYE = 'faye@example.com';

const open = () => {
  const backend = createBackend();
  const { world } = backend;
  const account = (id: string) => world.accounts.find(({ accountId }) => accountId === id)!;
  return { backend, world, account, run: (source: string, email = FAYE) => runQuery(source, email, backend) };
};

const planned = (strategy: string, amount = 10_000) => [{ strategy, amount }];

test('the fee falls with an account’s net deposits; cash and the index are free, and other waivers are shown', () => {
  const { world, account, backend } = open();
  const yearly = (id: string, strategy: string) => {
    const { yearly: dollars, yearlyInFull } = fees(world, account(id), planned(strategy));
    return [dollars, yearlyInFull];
  };
  expect(['F2', 'F1', 'M1'].map((id) => yearly(id, 'corestone')[0])).toEqual([60, 50, 40]);
  expect(['cash', 'velor-passive', 'uplands'].map((key) => yearly('F2', key))).toEqual([
    [0, 0],
    [0, 0],
    [30, 60],
  ]);
  backend.findInvestor(FAYE)!.feeWaivedUntil = world.now + 1;
  expect(yearly('F2', 'corestone')).toEqual([0, 60]);
});

test('the cash reserve of a deposit is a quarter of the announced yearly fee', async () => {
  const { run } = open();
  const answer = await run(`{
    destinationsWithCashReserveFees(accountId: "F2",
      currentDests: [{ destination: "corestone", amount: 5000, percent: 1 }]) { destination amount }
    feesSchedule(accountId: "F2", destinations: [{ strategyKey: "corestone", amount: 5000 }]) {
      platformFeeSection { value } } }`);
  expect(answer.destinationsWithCashReserveFees[1]).toEqual({ destination: 'cash', amount: 7.5 });
  expect(answer.feesSchedule.platformFeeSection.value).toBe('$30.00 a year');
});

test.each([
  ['all of it pays', FAYE, [['corestone', 2000]], '$12.00 a year', /^For the \$2,000 .* at 0.60%\. .* \$3\.00, /, true],
  [
    'a part pays',
    'nia+opened@example.com',
    [
      ['corestone', 1000],
      ['velor-passive', 1500],
    ],
    '$6.00 a year',
    /^For \$1,000 of the \$2,500 .*, at 0\.60%\. The rest is free\./,
    false,
  ],
  ['nothing pays', FAYE, [['cash', 300]], '$0.00 a year', /^There is no fee on the \$300/, true],
] as const)('the page before a deposit says what it costs: %s', async (_, email, parts, title, text, isNews) => {
  const destinations = parts.map(([key, amount]) => `{ strategyKey: "${key}", amount: ${amount} }`).join(' ');
  const accountId = email === FAYE ? 'F2' : 'N1-opened';
  const { feeExplainerContent } = await open().run(
    `{ feeExplainerContent(accountId: "${accountId}", destinations: [${destinations}]) { screens { content { body } } } }`,
    email,
  );
  const { callout } = feeExplainerContent.screens[0].content.body;
  expect(callout).toMatchObject({ title, body: [{ text: expect.stringMatching(text) }, ...(isNews ? [{}] : [])] });
});

test('a returning investor pays nothing for three months, and isn’t thanked for invitations', async () => {
  const { backend, world } = open();
  const otis = backend.findInvestor('otis+back@example.com')!;
  const account = openAccount(world, otis, 'individual');
  payReward(world, account, { amount: 10_000, strategy: 'corestone', source: 'A gift' });
  const { fees: waived } = referralsRecord(backend.contextFor(otis));
  expect(waived.offset).toMatchObject({ infoText: expect.stringMatching(/^Welcome back\. Until June 13, 2026 /) });
  backend.passDays(140);
  const charged = world.movements.filter(({ kind, accountId }) => kind === 'fee' && accountId === account.accountId);
  expect(charged.map(({ created }) => longDate(created))).toEqual(['July 1, 2026', 'October 1, 2026']);
});

test('each account has its own explainer, and only its owner can mark it as seen', async () => {
  const { run } = open();
  const due = async () => {
    const content = '{ showFeeExplainer }';
    const { ira, own } = await run(
      `{ ira: feeExplainerContent(accountId: "F2") ${content} own: feeExplainerContent(accountId: "F1") ${content} }`,
    );
    return [ira.showFeeExplainer, own.showFeeExplainer];
  };
  const mark = (id: string, email?: string) =>
    run(`mutation { markFeeExplainerSeen(contentId: "${id}") { success } }`, email);
  await expect(mark('fees:F2', 'ben@example.com')).rejects.toThrow('could not find that explanation');
  expect(await due()).toEqual([true, true]);
  await mark('fees:F2');
  expect(await due()).toEqual([false, true]);
});

test('a quarterly fee comes from cash, then from the largest strategy, and doesn’t lower the interest', async () => {
  const { backend, world, run } = open();
  const charged = () => world.movements.filter(({ kind, accountId }) => kind === 'fee' && accountId === 'F1');
  const last = charged().at(-1)!;
  expect(last.parts.map(({ strategy }) => strategy)).toEqual(['cash', 'corestone']);
  expect(last.parts.reduce((sum, { amount }) => sum + amount, 0)).toBeCloseTo(last.amount, 2);
  expect(valueOf(world, 'F1', 'cash')).toBe(0);
  const month = new Date(last.created).toISOString().slice(0, 7);
  expect(interestPayments(world, 'F1').map(({ id }) => id)).toContain(`interest-F1-${month}`);

  const { activityCenter, transactionHistory, recentActivity } = await run(`{
    activityCenter(args: { externalActivityCategoryFilter: [FEE] }) { activities { movementId: activityId } }
    transactionHistory(accountId: "F1", movementId: "${last.id}") {
      isCancellable orderDetails { details { label value } } }
    recentActivity(accountId: "F1") { rows { rowId } } }`);
  expect(activityCenter.activities).toContainEqual({ movementId: last.id });
  expect(transactionHistory.isCancellable).toBe(false);
  expect(transactionHistory.orderDetails.details).toContainEqual({ label: 'To', value: 'Velor' });

  // Runs until the next quarter has begun.
  const before = charged().length;
  for (let days = 0; days < 100 && charged().length === before; days++) backend.passDays(1);
  expect(charged().length).toBeGreaterThan(before);
  expect(new Date(dateOf(today(world))).getUTCMonth() % 3).toBe(0);
  expect(accountTotal(world, 'F1')).toBeGreaterThan(0);
  // A remainder of less than a cent could make the balance negative.
  expect(unitsOf(world, 'F1', 'cash')).toBe(0);
  const { recentActivity: afterwards } = await run('{ recentActivity(accountId: "F1") { rows { rowId } } }');
  expect([recentActivity.rows, afterwards.rows]).toEqual([[], []]);
});
