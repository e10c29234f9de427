/*
 * Describes an investor with one traditional IRA, funded by a single deposit of 3000, and a bank
 * with 64,000. Three flags about transfers and rollovers are written out as false, which is what
 * sets her apart.
 */
import type { DemoInvestor } from '../world/demoInvestor.ts';

export const investor: DemoInvestor = {
  purpose: 'the older questions about a rollover',
  person: {
    userId: 'june',
    email: 'june@example.com',
    firstName: 'June',
    lastName: 'Whitcomb',
    phone: '5558842210',
    birthday: '08/30/1976',
    ssnLast4: '1907',
    flags: {
      'automated-acats-transfers': false,
      'rollover-auto-invest-native': false,
      'enable-401k-rollover-concierge-flow': false,
    },
  },
  accounts: [{ accountId: 'J1', type: 'ira_traditional', label: 'Traditional IRA', opened: '2025-09-08' }],
  banks: [{ id: 'bank-J1', accountId: 'J1', label: 'Cedar Valley Bank', lastDigits: '3391', balance: 64_000 }],
  deposits: [['J1', '2025-09-11', { steadyline: 3000 }]],
};
