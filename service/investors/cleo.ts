/*
 * Describes an investor with large deposits in an individual account and a traditional IRA, who
 * has no Roth IRA yet but has application answers on record. A bank entry belongs to one account,
 * so the bank that serves both is listed twice, with equal digits and balance.
 */
import type { DemoInvestor } from '../world/demoInvestor.ts';

/**
 * The ssnLast4 must match the end of the number in the purpose, which tells people what to enter.
 */
export const investor: DemoInvestor = {
  purpose: 'can open a Roth IRA; her SSN is 987-65-4321',
  person: {
    userId: 'cleo',
    email: 'cleo@example.com',
    firstName: 'Cleo',
    lastName: 'Marchetti',
    phone: '5556667788',
    birthday: '09/23/1981',
    ssnLast4: '4321',
    address: { line1: '91 Orchard Road', line2: 'Apt 4', city: 'Ithaca', state: 'NY', zipCode: '14850' },
  },
  application: {
    citizenship: 'citizen',
    employmentStatus: 'employed',
    employerInfo: { jobTitle: 'Architect', employerName: 'Marchetti & Stone' },
    goalRetirementAge: '65',
  },
  accounts: [
    { accountId: 'C1', type: 'individual', label: 'Individual', opened: '2024-04-08' },
    { accountId: 'C2', type: 'ira_traditional', label: 'Traditional IRA', opened: '2025-01-13' },
  ],
  banks: [
    { id: 'bank-C1', accountId: 'C1', label: 'Lakeside Checking', lastDigits: '3380', balance: 240_000 },
    { id: 'bank-C2', accountId: 'C2', label: 'Lakeside Checking', lastDigits: '3380', balance: 240_000 },
  ],
  deposits: [
    ['C1', '2024-04-10', { corestone: 1_400_000, steadyline: 600_000, cash: 25_000 }],
    ['C1', '2025-05-14', { corestone: 350_000, uplands: 120_000 }],
    ['C2', '2025-01-15', { 'velor-passive': 180_000 }],
  ],
  rolledOver: ['C2'],
};
