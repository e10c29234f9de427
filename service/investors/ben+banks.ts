/*
 * Varies Ben so that his one account has a checking and a savings bank. The account's maximumBanks
 * is 2, so both places are taken, and both banks must name B1-banks as their account.
 */
import { variantOf } from '../world/demoInvestor.ts';
import { investor as ben } from './ben.ts';

export const investor = variantOf(ben, 'banks', {
  purpose: 'two banks, one with a long name',
  accounts: [{ accountId: 'B1-banks', type: 'individual', label: 'Individual', opened: '2025-05-29', maximumBanks: 2 }],
  banks: [
    { id: 'bank-B1-banks', accountId: 'B1-banks', label: 'Main Street Checking', lastDigits: '6610' },
    {
      id: 'bank-B2-banks',
      accountId: 'B1-banks',
      label: 'Farmers and Fishermen’s Cooperative Savings of Tillamook Bay',
      lastDigits: '0417',
      kind: 'savings',
    },
  ],
});
