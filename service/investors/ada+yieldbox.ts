/*
 * Gives Ada a variant whose two accounts receive nothing but cash, 1,250,000 in one and 2121 in
 * the other, with a weekly transfer of 250 more. The deposits lie on both sides of 2025-10-01, the
 * day on which Yieldbox starts for her.
 */
import { ownerOf } from '../world/accounts.ts';
import { type DemoInvestor, variantOf } from '../world/demoInvestor.ts';
import { investor as ada } from './ada.ts';

export const investor: DemoInvestor = variantOf(ada, 'yieldbox', {
  purpose: 'her cash is in Yieldbox, of which two things are announced',
  person: { yieldboxEnabled: true, hasAnsweredForYieldbox: true, earnsInterest: true },
  accounts: [
    {
      accountId: 'A1-yieldbox',
      type: 'individual',
      label: 'Savings for the Cottage by the Lake 2031',
      opened: '2025-02-03',
    },
    { accountId: 'A2-yieldbox', type: 'ira_roth', label: 'Roth IRA', opened: '2025-02-03' },
  ],
  banks: [
    { id: 'bank-A1-yieldbox', accountId: 'A1-yieldbox', label: 'Everyday Checking', lastDigits: '4821' },
    { id: 'bank-A2-yieldbox', accountId: 'A2-yieldbox', label: 'Everyday Checking', lastDigits: '4821' },
  ],
  deposits: [
    ['A1-yieldbox', '2025-02-10', { cash: 1_250_000 }],
    ['A2-yieldbox', '2025-11-03', { cash: 2121 }],
  ],
  rolledOver: [],
  recurring: [
    {
      accountId: 'A1-yieldbox',
      since: '2026-03-12',
      schedule: { style: 'interval', intervalCount: 1, dayOfWeek: 'Monday' },
      moves: { strategy: 'cash', amount: 250 },
    },
  ],
  begin: (world, at) => {
    // The start date belongs to the person, so looking up the owner through one account is enough
    // for both. The owner must be in the world already.
    ownerOf(world, 'A1-yieldbox')!.yieldboxSince = at('2025-10-01');
  },
});
