import { screen } from '@testing-library/react-native';

import { DEFAULT_LIMITS } from '../../../core/accounts/constants';
import type { AccountRecord } from '../../../core/accounts/records';
import { getThisYear } from '../../../core/format/newYorkDay';
import { VelorText } from '../../../design/foundations/text/Text';
import type { FundingMinimumInvestmentsQuery } from '../../../graphql/generated/operations';
import type { FundingV3State } from '../shared/fundingState';
import { renderInFlow } from '../shared/testing';
import { useValidation } from './useValidation';

const minimums = {
  fundingMinimumInvestments: [
    { strategyKey: 'uplands', displayName: 'Uplands', relevantMinimum: 300 },
    { strategyKey: 'steadyline', displayName: 'Steadyline', relevantMinimum: 1000 },
  ],
} as unknown as FundingMinimumInvestmentsQuery;

const row = (destination: string, amount: number) => ({ destination, amount, percent: 0 });

const thisYear = getThisYear();
const year = (remainingContribution: number) => ({ maximumAnnually: 7000, remainingContribution });
const roth: Partial<AccountRecord> = {
  accountType: 'ira_roth',
  cash: 9000,
  limits: { ...DEFAULT_LIMITS, ira: { lastYear: year(400), thisYear: year(2500), maximumACH: 1 } },
};
const contribution: FundingV3State = { ira: { fundingType: 'new' } };

const cases: [string, number, FundingV3State, Partial<AccountRecord>, string][] = [
  ['the least', 100, {}, {}, 'fine'],
  ['less than the least', 99.99, {}, {}, 'Deposit must be at least $100'],
  ['all cash', 250, { sourceType: 'cash' }, { cash: 250 }, 'fine'],
  ['more than the cash', 250.01, { sourceType: 'cash' }, { cash: 250 }, 'Deposit is over $250 Cash balance'],
  ['the whole contribution', 2500, contribution, roth, 'fine'],
  ['more than that', 2500.01, contribution, roth, 'Deposit is over $2,500 contribution limit'],
  [
    'last year’s',
    401,
    { ira: { fundingType: 'new', contributionYear: thisYear - 1 } },
    roth,
    'Deposit is over $400 contribution limit',
  ],
  ['recurring contributions', 7000, { ...contribution, isRecurring: true }, roth, 'fine'],
  [
    'more than a year allows',
    7000.01,
    { ...contribution, isRecurring: true },
    roth,
    'Deposit is over $7,000 contribution limit',
  ],
  ['a rollover', 5000, { ira: { fundingType: 'rollover' } }, roth, 'fine'],
  ['an IRA’s own cash', 5000, { sourceType: 'cash', ira: { fundingType: 'cash' } }, roth, 'fine'],
  [
    'an IRA without limits',
    5000,
    contribution,
    { ...roth, limits: { ...DEFAULT_LIMITS, ira: undefined as never } },
    'fine',
  ],
];

const renderValidation = async (
  amounts: Record<string, number>,
  state: FundingV3State = {},
  account: Partial<AccountRecord> = {},
) => {
  const rows = Object.entries(amounts).map(([key, amount]) => row(key, amount));
  const Message = () => {
    const { validate } = useValidation();
    return <VelorText.BodyOne>{validate(rows, minimums) ?? 'fine'}</VelorText.BodyOne>;
  };
  await renderInFlow(<Message />, state, { account });
};

test.each(cases)('%s', async (_, amount, state, account, message) => {
  await renderValidation({ corestone: amount }, state, account);
  expect(await screen.findByText(message)).toBeOnTheScreen();
});

test('the message names the first strategy below its minimum; one without an amount has no minimum', async () => {
  await renderValidation({ steadyline: 999.99, uplands: 0, corestone: 100 });
  expect(await screen.findByText('Steadyline deposit minimum is $1,000.00')).toBeOnTheScreen();
});
