/*
 * Sets up an investor with two accounts, where one bank appears twice, with the same label and
 * digits but a separate id for each account. A recurring transfer into 'V2' is given as data, and
 * begin adds the bank that belongs to it.
 */
import type { DemoInvestor } from '../world/demoInvestor.ts';

export const investor: DemoInvestor = {
  purpose: 'one bank linked to two accounts, and another one',
  person: {
    userId: 'vera',
    email: 'vera@example.com',
    firstName: 'Vera',
    lastName: 'Lindgren',
    phone: '5557413620',
    birthday: '05/19/1985',
    ssnLast4: '7306',
  },
  accounts: [
    { accountId: 'V1', type: 'individual', label: 'Individual', opened: '2024-10-07' },
    { accountId: 'V2', type: 'individual', label: 'House Fund', opened: '2025-04-14', maximumBanks: 3 },
  ],
  // The bank for the house is neither the first of all nor the first of its account.
  banks: [
    { id: 'bank-V1', accountId: 'V1', label: 'Riverside Checking', lastDigits: '2290' },
    { id: 'bank-V2-savings', accountId: 'V2', label: 'Lighthouse Savings', lastDigits: '7718', kind: 'savings' },
    { id: 'bank-V2', accountId: 'V2', label: 'Riverside Checking', lastDigits: '2290' },
  ],
  deposits: [
    ['V1', '2024-10-09', { corestone: 5200, cash: 340.75 }],
    ['V2', '2025-04-16', { steadyline: 8000, cash: 1250.5 }],
  ],
  recurring: [
    {
      accountId: 'V2',
      since: '2026-03-12',
      schedule: { style: 'interval', intervalCount: 1, dayOfWeek: 'Wednesday' },
      moves: { strategy: 'steadyline', amount: 133.33 },
    },
  ],
  begin: ({ recurring }) => {
    // This is the second bank of 'V2', so code that simply took the account's first bank would
    // show the savings account instead.
    recurring.find(({ accountId }) => accountId === 'V2')!.bankId = 'bank-V2';
  },
};
