/*
 * Describes an investor with an individual account, a Roth IRA and a traditional IRA, each with
 * its own bank entry and one deposit. Two recurring transfers run on the first account, one with a
 * fixed amount and one with a limit of 10,000. The begin step then ages the profiles, which aren't
 * part of the tables here.
 */
import { ownerOf } from '../world/accounts.ts';
import type { DemoInvestor } from '../world/demoInvestor.ts';

export const investor: DemoInvestor = {
  purpose: 'two IRAs, and answers about risk that are out of date',
  person: {
    userId: 'ivy',
    email: 'ivy@example.com',
    firstName: 'Ivy',
    lastName: 'Marsh',
    phone: '5552468101',
    birthday: '05/12/1981',
    ssnLast4: '2468',
    address: { line1: '70 Orchard Lane', line2: 'Apt 4', city: 'Salem', state: 'OR', zipCode: '97301' },
  },
  accounts: [
    { accountId: 'I1', type: 'individual', label: 'Individual', opened: '2024-11-04' },
    { accountId: 'I2', type: 'ira_roth', label: 'Roth IRA for the house by the lake, 2046', opened: '2025-01-13' },
    { accountId: 'I3', type: 'ira_traditional', label: 'Traditional IRA', opened: '2025-06-02' },
  ],
  banks: [
    { id: 'bank-I1', accountId: 'I1', label: 'ORCHARD COMMUNITY BANK', lastDigits: '1177' },
    { id: 'bank-I2', accountId: 'I2', label: 'ORCHARD COMMUNITY BANK', lastDigits: '1177' },
    { id: 'bank-I3', accountId: 'I3', label: 'Valley Savings', lastDigits: '3052', kind: 'savings' },
  ],
  deposits: [
    ['I1', '2024-11-05', { corestone: 6000, coinvault: 800 }],
    ['I2', '2025-01-14', { 'velor-passive': 3000, cash: 2500 }],
    ['I3', '2025-06-03', { steadyline: 2000 }],
  ],
  recurring: [
    {
      accountId: 'I1',
      since: '2026-03-12',
      schedule: { style: 'interval', intervalCount: 1, dayOfWeek: 'Monday' },
      moves: { strategy: 'corestone', amount: 150 },
    },
    { accountId: 'I1', since: '2026-03-12', schedule: { style: 'days', days: [1] }, moves: { above: 10_000 } },
  ],
  begin: (world, at) => {
    // Profile answers that haven't been reviewed for four months.
    for (const profile of ownerOf(world, 'I1')!.profiles) {
      // Profiles keep this date as ISO text, so the moment is converted.
      profile.updatedAt = new Date(at('2025-11-13')).toISOString();
      // Empties one answer and keeps the others. The answers become a new object, so another
      // holder of the old one sees no change.
      profile.answers = { ...profile.answers, existingAssets: {} };
    }
  },
};
