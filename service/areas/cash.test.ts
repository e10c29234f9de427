import { createBackend } from '../backend.ts';
import { runQuery } from '../testing.ts';
import { findAccount } from '../world/accounts.ts';
import { deposit } from '../world/orders.ts';

const ADA = 'ada+yieldbox@example.com';

const yields = '{ currentYield { yield funds { yield } } }';

test('the taxable-equivalent yield depends on income and account', async () => {
  const backend = createBackend();
  const shown = async () => {
    const answer = await runQuery(
      `{ individual: yieldboxPerformance(input: { accountId: "A1-yieldbox" }) ${yields}
         ira: yieldboxPerformance(input: { accountId: "A2-yieldbox" }) ${yields} }`,
      ADA,
      backend,
    );
    const { individual, ira } = answer;
    return [individual, ira].map(({ currentYield }) => currentYield.funds.map((fund: { yield: string }) => fund.yield));
  };
  const ira = ['3.80%', '3.80%', '3.80%'];
  expect(await shown()).toEqual([['3.80%', '4.31%', '5.67%'], ira]);
  backend.findInvestor(ADA)!.profiles[0]!.answers.preTaxIncome = 49_999;
  expect(await shown()).toEqual([['3.80%', '4.23%', '4.81%'], ira]);
});

test('activity, receipts, tiles and the monthly summary show the same payments', async () => {
  const { activityCenter, featureAnnouncement, yieldboxPerformance } = await runQuery(
    `{ activityCenter(args: { externalActivityCategoryFilter: [INTEREST_DIVIDEND], limit: 2 }) {
         activities { __typename activityId title } }
       featureAnnouncement(type: YIELDBOX_MONTHLY_SUMMARY) { props }
       yieldboxPerformance(input: { accountId: "A2-yieldbox" }) { metrics { value } } }`,
    ADA,
  );
  const { accounts } = featureAnnouncement.props;
  const paid = accounts.flatMap(({ earnings }: { earnings: object[] }) => earnings);
  expect(activityCenter.activities).toEqual(
    paid.map(({ id, amountPaidFormatted }: Record<string, string>) => ({
      __typename: 'DistributionPaymentUserActivity',
      activityId: id,
      title: `${amountPaidFormatted} dividend`,
    })),
  );
  expect(yieldboxPerformance.metrics[0].value).toBe(paid[1].amountPaidFormatted);
  const { distributionPaymentDetails } = await runQuery(
    `{ distributionPaymentDetails(dividendPaymentId: "${paid[1].id}") { header } }`,
    ADA,
  );
  expect(distributionPaymentDetails.header).toBe(`${paid[1].amountPaidFormatted} dividend`);
});

test('the cash page offers Yieldbox only while its feature flag is on', async () => {
  const backend = createBackend();
  const offers = async () => {
    const { uiCashStrategyScreen } = await runQuery(
      '{ uiCashStrategyScreen { sections { ... on UiCashStrategySectionMiniContentCard { header } } } }',
      'ada@example.com',
      backend,
    );
    return uiCashStrategyScreen.sections.some(({ header }: { header?: string }) => header === 'Try Yieldbox');
  };
  expect(await offers()).toBe(true);
  backend.flags['yieldbox'] = false;
  expect(await offers()).toBe(false);
});

test('Yieldbox is refused without answers or under a restriction, and stores an address only after a move', async () => {
  const backend = createBackend();
  const investor = backend.findInvestor('ada@example.com')!;
  const run = (source: string) => runQuery(source, 'ada@example.com', backend);
  const enable = () => run('mutation { setYieldboxEnabled(input: { yieldboxEnabled: true }) { yieldboxEnabled } }');
  const answer = (valid: string) =>
    run(`mutation { updateUserInfoForYieldbox(input: { currentAddressIsValid: ${valid}, preTaxIncome: 54300,
      taxFilingStatus: single, address: { line1: "5 New Road", line2: "", city: "Salem", state: "OR", zip: "97301" } })
      { address { line1 } } }`);

  await expect(enable()).rejects.toThrow('questions');
  await answer('yes');
  expect(investor.address.line1).toBe('12 Analytical Way');
  await answer('no');
  expect(investor.address).toMatchObject({ line1: '5 New Road', zipCode: '97301' });

  investor.restrictions.push({ type: 'no_yieldbox', reason: 'review' });
  expect((await enable()).setYieldboxEnabled.yieldboxEnabled).toBe(false);
  const { setCashApyOptInStatusForUser } = await run('mutation { setCashApyOptInStatusForUser { isOptedIn } }');
  expect(setCashApyOptInStatusForUser.isOptedIn).toBe(false);
  investor.restrictions.pop();
  expect((await enable()).setYieldboxEnabled.yieldboxEnabled).toBe(true);
});

test.each([
  ['ada@example.com', 'A3', ['Added $12,000.00', 'Interest from earlier years', 'Interest this year']],
  ['faye@example.com', 'F1', ['Added $1,200.00', 'Fees -$', 'Interest from earlier years', 'Interest this year']],
  [
    'ben@example.com',
    'B1',
    ['Added $500.00', 'Taken out or invested -$200.00', 'Interest from earlier', 'Interest this'],
  ],
])('the parts of the cash of %s add up to the balance', async (email, accountId, expected) => {
  const backend = createBackend();
  if (accountId === 'B1') {
    const parts = [{ strategy: 'corestone', amount: 200, percent: 1 }];
    const account = findAccount(backend.world, accountId)!;
    deposit(backend.world, backend.findInvestor(email)!, account, { source: 'cash', amount: 200, parts });
  }
  const { uiCashStrategyScreen } = await runQuery(
    `{ uiCashStrategyScreen(accountId: "${accountId}") { sections { ... on UiCashStrategySectionCashBalance {
      balance chip { action { ... on OpenDrawerUiAction { drawer { props } } } } } } } }`,
    email,
    backend,
  );
  const [{ balance, chip }] = uiCashStrategyScreen.sections;
  const rows = chip.action.drawer.props.items.flatMap(({ key, value }: Record<string, string>) =>
    key ? `${key} ${value}` : [],
  );
  const dollars = rows.map((row: string) => Number(row.replaceAll(/[^-.\d]/g, '')));
  const total = dollars.pop();
  expect(rows.slice(0, -1)).toEqual(expected.map((start) => expect.stringContaining(start)));
  expect(rows.at(-1)).toBe(`Total ${balance}`);
  expect(dollars.reduce((sum: number, part: number) => sum + part, 0)).toBeCloseTo(total, 6);
});
