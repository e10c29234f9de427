/*
 * Allows Ben's account two banks while he keeps his single one, and adds a flag to those he has.
 */
import { variantOf } from '../world/demoInvestor.ts';
import { investor as ben } from './ben.ts';

export const investor = variantOf(ben, 'numbers', {
  purpose: 'can link a second bank by its numbers',
  person: { flags: { ...ben.person.flags, 'old-micro-deposits-flow': true } },
  accounts: [
    { accountId: 'B1-numbers', type: 'individual', label: 'Individual', opened: '2025-05-29', maximumBanks: 2 },
  ],
});
