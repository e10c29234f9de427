/*
 * Demo data for an investor with very large sums, long strings and a leap-day birthday. The bank
 * and each deposit and withdrawal name the account by its id, 'M1', so a new id has to be entered
 * in all of them.
 */
import type { DemoInvestor } from '../world/demoInvestor.ts';

/**
 * Corestone gets 8,800,000 in three deposits and gives up 1,275,000 before the last one.
 * Steadyline is withdrawn with 'all' and paid into again two months later, so the order of these
 * dates matters.
 */
export const investor: DemoInvestor = {
  purpose: 'the largest amounts and the longest names',
  person: {
    userId: 'max',
    email: 'max@example.com',
    firstName: 'Maximilian',
    lastName: 'Featherstonehaugh-Montgomery',
    phone: '5553334455',
    birthday: '02/29/1968',
    ssnLast4: '2468',
    address: {
      line1: '1400 Upper Lakeshore Boulevard',
      line2: 'Suite 1200',
      city: 'Chicago',
      state: 'IL',
      zipCode: '60611',
    },
    flags: {
      'charting-ux-expandable-chart': true,
      'cockpit-1ps': true,
      'daily-summary': true,
      'holdings-hub': true,
      'strategy-benchmarks-section': true,
    },
  },
  accounts: [
    { accountId: 'M1', type: 'individual', label: 'Long-Term Savings for the Whole Family 1', opened: '2024-03-01' },
  ],
  banks: [
    { id: 'bank-M1', accountId: 'M1', label: 'Private Reserve Checking', lastDigits: '9001', balance: 3_000_000 },
  ],
  deposits: [
    ['M1', '2024-03-05', { corestone: 3_300_000, steadyline: 1_250_000, cash: 48_000 }],
    ['M1', '2024-11-12', { corestone: 3_000_000 }],
    ['M1', '2025-06-17', { corestone: 2_500_000 }],
    ['M1', '2025-11-18', { steadyline: 900_000 }],
    ['M1', '2026-03-13', { uplands: 250_000 }],
  ],
  withdrawals: [
    ['M1', '2025-03-20', 'corestone', 1_275_000],
    ['M1', '2025-09-18', 'steadyline', 'all'],
  ],
};
