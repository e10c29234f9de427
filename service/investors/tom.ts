/*
 * Sets up an investor with a closed and an open Roth IRA and a SEP IRA. For the open Roth, 'TO2',
 * begin adds two rollovers, neither with an arrival date, and an intent that says how money is to
 * be divided among strategies and cash.
 */
import type { DemoInvestor } from '../world/demoInvestor.ts';
import { newRollover } from '../world/rollovers.ts';

/**
 * The closed 'TO1' stands before 'TO2', so a search by account type alone would meet the closed
 * one first.
 */
export const investor: DemoInvestor = {
  purpose: 'rollovers on their way, one with an allocation, and a closed IRA before an open one',
  person: {
    userId: 'tom',
    email: 'tom@example.com',
    firstName: 'Tom',
    lastName: 'Okafor',
    phone: '5553217788',
    birthday: '02/17/1963',
    ssnLast4: '8834',
  },
  accounts: [
    { accountId: 'TO1', type: 'ira_roth', label: 'Former Roth IRA', opened: '2023-05-08', closed: '2025-02-14' },
    { accountId: 'TO2', type: 'ira_roth', label: 'Roth IRA', opened: '2025-03-03' },
    { accountId: 'TO3', type: 'sep_ira', label: 'SEP IRA', opened: '2024-10-07' },
  ],
  banks: [
    { id: 'bank-TO2', accountId: 'TO2', label: 'First Prairie Bank', lastDigits: '6108' },
    { id: 'bank-TO3', accountId: 'TO3', label: 'First Prairie Bank', lastDigits: '6108' },
  ],
  deposits: [
    ['TO2', '2025-03-06', { 'velor-passive': 4000 }],
    ['TO3', '2024-10-10', { steadyline: 5200 }],
  ],
  begin: (world, at) => {
    world.rollovers.push(
      newRollover(world, {
        id: 'roll-tom',
        accountId: 'TO2',
        provider: 'Granite Retirement',
        amount: 1_284_300.55,
        created: at('2026-03-11'),
      }),
      newRollover(world, {
        id: 'roll-tom-sent',
        accountId: 'TO2',
        provider: 'Lakeside Plans',
        outside: { type: 'ira_roth', owner: 'Tom Okafor', number: '8806-1147' },
        amount: 42_150,
        created: at('2026-03-09'),
        done: 4,
      }),
    );
    // The shares are fractions that add up to 1: 0.45 + 0.25 + 0.2 + 0.1. The intent names the
    // account, not one of the two rollovers.
    world.investmentIntents.push({
      accountId: 'TO2',
      destinations: [
        { strategy: 'corestone', percent: 0.45 },
        { strategy: 'velor-passive', percent: 0.25 },
        { strategy: 'steadyline', percent: 0.2 },
        { strategy: 'cash', percent: 0.1 },
      ],
    });
  },
};
