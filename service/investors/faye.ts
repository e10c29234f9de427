/*
 * Describes an investor with an individual account and a Roth IRA that both pay fees, each funded
 * by one deposit on the same day.
 */
import type { DemoInvestor } from '../world/demoInvestor.ts';

/**
 * The deposits add up to 249,000 in F1 (170,000 + 77,800 + 1200) and to 6000 in F2 (3965 + 2000 +
 * 35), with little of either in cash.
 */
export const investor: DemoInvestor = {
  purpose: 'fees every quarter, a little below the next lower one',
  person: {
    userId: 'faye',
    email: 'faye@example.com',
    firstName: 'Faye',
    lastName: 'Okafor',
    phone: '5556667788',
    birthday: '09/14/1984',
    ssnLast4: '8642',
  },
  accounts: [
    { accountId: 'F1', type: 'individual', label: 'Individual', opened: '2025-02-03', paysFees: true },
    { accountId: 'F2', type: 'ira_roth', label: 'Roth IRA', opened: '2025-02-03', paysFees: true },
  ],
  banks: [
    { id: 'bank-F1', accountId: 'F1', label: 'Larkspur Checking', lastDigits: '7702', balance: 38_400 },
    { id: 'bank-F2', accountId: 'F2', label: 'Larkspur Checking', lastDigits: '7702', balance: 38_400 },
  ],
  // Quarterly fees have used up the cash since then.
  deposits: [
    ['F1', '2025-02-10', { corestone: 170_000, uplands: 77_800, cash: 1200 }],
    ['F2', '2025-02-10', { corestone: 3965, uplands: 2000, cash: 35 }],
  ],
};
