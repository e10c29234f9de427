/*
 * Leaves cash out of Ben's deposit and unlinks his only bank at the start.
 */
import { variantOf } from '../world/demoInvestor.ts';
import { investor as ben } from './ben.ts';

export const investor = variantOf(ben, 'nobank', {
  purpose: 'no bank and no cash',
  deposits: [['B1-nobank', '2025-06-02', { corestone: 2500, steadyline: 2000 }]],
  // Unlinks the bank that the deposits came from.
  begin: ({ banks, formerBanks }) => {
    const place = banks.findIndex(({ accountId }) => accountId === 'B1-nobank');
    // The entry moves to formerBanks instead of vanishing. The bank must be in the list for this.
    formerBanks.push(...banks.splice(place, 1));
  },
});
