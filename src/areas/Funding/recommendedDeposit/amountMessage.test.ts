/*
 * Checks getAmountMessage around its limits, one table row per case: the minimum and the cap
 * themselves pass, and a cent past either gives a message. Rows spread a shared base and override
 * the fields that their case is about, so a row shows what decides its result.
 */
import { getAmountMessage } from './amountMessage';

/**
 * The cash balance lies below the bank's cap, so the $2,000 cash case would fail if cash limited
 * an account outside an IRA.
 */
const deposit = {
  minimum: 500,
  maximumDeposit: 4000,
  cashBalance: 1200,
  isIra: false,
  sourceType: 'external',
} as const;
const ira = { ...deposit, isIra: true, ira: { fundingType: 'new', contributionYear: 2026 } } as const;

test.each<[string, Parameters<typeof getAmountMessage>[0], string | undefined]>([
  ['the minimum', { ...deposit, amount: 500 }, undefined],
  ['a cent less', { ...deposit, amount: 499.99 }, 'Deposit must be at least $500'],
  ['the cap', { ...deposit, amount: 4000 }, undefined],
  ['a cent more', { ...deposit, amount: 4000.01 }, 'Deposit must be less than $4,000'],
  ['before the limits are known', { ...deposit, minimum: undefined, amount: 1 }, undefined],
  ['cash outside an IRA', { ...deposit, sourceType: 'cash', amount: 2000 }, undefined],
  [
    'more than an IRA’s cash',
    { ...ira, sourceType: 'cash', amount: 1201 },
    'You only have $1,200 in cash to allocate.',
  ],
  ['a contribution', { ...ira, amount: 4001 }, 'You only have $4,000 left to contribute for 2026.'],
  ['money rolled over', { ...ira, ira: { fundingType: 'rollover' }, amount: 4001 }, undefined],
])('%s', (_, limits, message) => expect(getAmountMessage(limits)).toBe(message));
