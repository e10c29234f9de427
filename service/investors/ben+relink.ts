/*
 * Replaces Ben's bank with one whose linkStatus is authInvalid, and adds two recurring transfers
 * to the same account: 250 into corestone on Wednesdays, and one on days 1 and 15 that states a
 * limit of 20,000 instead of an amount.
 */
import { variantOf } from '../world/demoInvestor.ts';
import { investor as ben } from './ben.ts';

export const investor = variantOf(ben, 'relink', {
  purpose: 'a bank whose link is broken',
  banks: [
    {
      id: 'bank-B1-relink',
      accountId: 'B1-relink',
      label: 'First Cooperative Savings and Loan of Upper Lakeshore County',
      lastDigits: '6610',
      balance: 1_284_300.55,
      linkStatus: 'authInvalid',
    },
  ],
  recurring: [
    {
      accountId: 'B1-relink',
      since: '2026-03-12',
      schedule: { style: 'interval', intervalCount: 1, dayOfWeek: 'Wednesday' },
      moves: { strategy: 'corestone', amount: 250 },
    },
    {
      accountId: 'B1-relink',
      since: '2026-03-12',
      schedule: { style: 'days', days: [1, 15] },
      moves: { above: 20_000 },
    },
  ],
});
