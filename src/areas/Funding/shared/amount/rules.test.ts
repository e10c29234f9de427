import { getThisYear } from '../../../../core/format/newYorkDay';
import type { AccountQuery, InvestmentLimitsQuery } from '../../../../graphql/generated/operations';
import { generalDepositValidator, strategyDepositValidator, type ValidationProps, withdrawalValidator } from './rules';
import { getWithdrawable } from './withdrawable';

const year = (remainingContribution: number) => ({ remainingContribution, maximumAnnually: 7000 });

const limitsWith = ({ isIRAAccount = false, clientIsInvested = false, cash = 300 } = {}) =>
  ({
    fundingMinimumDepositAmount: 100,
    getVelorOfferingInfos: {
      infos: [{ velorOfferingKey: 'index', displayName: 'Index', minimumInvestmentAmount: 5000 }],
    },
    fundingMinimumInvestments: ['corestone', 'cash'].map((strategyKey) => ({
      strategyKey,
      isIRAAccount,
      clientIsInvested,
      minimumInvestments: {
        individual: { initial: strategyKey === 'cash' ? 0 : 500, incremental: 10, balance: 500 },
        ira: { initial: 0, incremental: 0, balance: 0 },
      },
    })),
    account: { cash, limits: { ira: { lastYear: year(900), thisYear: year(2000) } } },
    user: { settings: { yieldboxEnabled: true } },
    fundingYieldPayoutEstimate: {
      currentVelorFund: { yield: { sevenDay: { rate: 0.05 } } },
      incrementalVelorFunds: [],
    },
  }) as unknown as InvestmentLimitsQuery;

const deposit: ValidationProps = { context: 'investment', accountId: 'A1', sourceType: 'external' };
const contribution: ValidationProps = { ...deposit, fundingType: 'new' };
const lastYear = getThisYear() - 1;

type Expected = [canEnter: boolean, isValid: boolean, text?: string];

const summarize = ({
  canEnter,
  isValid,
  infoText,
}: ReturnType<ReturnType<typeof generalDepositValidator>>): Expected => [canEnter, isValid, infoText?.value];

const movements: [string, ValidationProps, number, Expected, Parameters<typeof limitsWith>[0]][] = [
  ['too little', deposit, 50, [true, false, 'Deposit minimum of $100'], {}],
  ['enough', deposit, 100, [true, true, undefined], {}],
  ['the maximum of a bank transfer', deposit, 1_000_000, [true, true, undefined], {}],
  ['more than the maximum', deposit, 1_000_000.01, [false, false, 'Maximum ACH transfer is $1,000,000'], {}],
  ['cash', { ...deposit, sourceType: 'cash' }, 300, [true, true, 'Cash Balance: $300.00'], {}],
  [
    'no cash left',
    { ...deposit, sourceType: 'cash' },
    400,
    [true, false, 'Deposit exceeds cash balance of $300.00'],
    {},
  ],
  ['an IRA', contribution, 1500, [true, true, 'Maximum contribution: $2,000.00'], { isIRAAccount: true }],
  [
    'a full IRA',
    contribution,
    2500,
    [true, false, 'Deposit exceeds $2,000.00 contribution limit'],
    { isIRAAccount: true },
  ],
  [
    'last year',
    { ...contribution, contributionYear: lastYear },
    1000,
    [true, false, 'Deposit exceeds $900.00 contribution limit'],
    { isIRAAccount: true },
  ],
  [
    'an offering',
    { ...deposit, velorOfferingKey: 'index' },
    3000,
    [true, true, 'The minimum for Index is $5,000.00'],
    {},
  ],
  ['a small yield', { ...deposit, strategyKey: 'cash' }, 12_000, [true, true, 'Initial deposit minimum of $100'], {}],
  ['a yield', { ...deposit, strategyKey: 'cash' }, 12_001, [true, true, 'Est. monthly earnings $50.00'], {}],
];

test.each(movements)('a deposit: %s', (_, props, amount, expected, given) => {
  expect(summarize(generalDepositValidator(props, limitsWith(given), 'client')(amount))).toEqual(expected);
});

test('a client has to choose where the money comes from', () => {
  const validate = generalDepositValidator({ ...deposit, sourceType: undefined }, limitsWith(), 'client');
  expect(validate(150)).toMatchObject({
    needsSource: true,
    isValid: true,
    infoText: { value: 'Please choose an investment source' },
  });
  expect(validate(50)).toMatchObject({ isValid: false, infoText: { value: 'Deposit minimum of $100' } });
});

const corestone: ValidationProps = { ...deposit, strategyKey: 'corestone', validationLevel: 'strategy-level' };

test.each<[string, ValidationProps, number, Expected, Parameters<typeof limitsWith>[0]]>([
  ['nothing', corestone, 0, [true, true, 'Initial deposit minimum of $500'], {}],
  ['too little', corestone, 200, [true, false, 'Initial deposit minimum of $500'], {}],
  ['a bit more', corestone, 10, [true, true, 'Deposit minimum of $10'], { clientIsInvested: true }],
  [
    'no cash left',
    { ...corestone, sourceType: 'cash' },
    600,
    [true, false, 'Deposit exceeds cash balance of $300.00'],
    {},
  ],
  [
    'a full IRA',
    { ...corestone, fundingType: 'new' },
    2001,
    [true, false, 'Deposit exceeds $2,000.00 contribution limit'],
    { isIRAAccount: true },
  ],
])('into one strategy: %s', (_, props, amount, expected, given) => {
  expect(summarize(strategyDepositValidator(props, limitsWith(given))(amount))).toEqual(expected);
});

test('cash of a pending withdrawal can’t be withdrawn again', () => {
  const account = { cash: 300, accountCapital: { strategyCapital: [{ strategyKey: 'cash', value: 500 }] } };
  expect(getWithdrawable(account, 'cash')).toEqual({ withdrawable: 300, pending: 200 });
});

test.each([
  [50, [true, false, 'Withdrawal Minimum: $100.00'], undefined],
  [400, [true, true, 'Balance: $1,000.00, $250.00 more on its way'], undefined],
  [600, [true, true, 'Balance: $1,000.00, $250.00 more on its way'], 'liquidate-all'],
  [1200, [true, false, 'Withdrawal exceeds maximum of $1,000.00'], undefined],
  [2_000_000, [false, false, 'Withdrawal exceeds maximum of $1,000.00'], undefined],
  [0, [true, false, 'Balance: $1,000.00, $250.00 more on its way'], undefined],
])('a withdrawal of %d while $250 are pending', (amount, expected, tooltipKey) => {
  const account = {
    cash: 0,
    limits: { minimumWithdrawal: 100, cashMinimumWithdrawal: 100 },
    accountCapital: {
      strategyCapital: [{ strategyKey: 'corestone', value: 1250, info: { displayName: 'Corestone' } }],
    },
    strategies: [{ strategyKey: 'corestone', pendingWithdrawals: 250 }],
  } as unknown as NonNullable<AccountQuery['account']>;
  const result = withdrawalValidator(
    { context: 'withdrawal', accountId: 'A1', strategyKey: 'corestone' },
    limitsWith(),
    account,
  )(amount);
  expect([summarize(result), result.infoText?.tooltipKey]).toEqual([expected, tooltipKey]);
});
