/*
 * Removes Cleo's application by setting it to undefined, and adds a PIN.
 */
import { variantOf } from '../world/demoInvestor.ts';
import { investor as cleo } from './cleo.ts';

export const investor = variantOf(cleo, 'blank', {
  purpose: 'can open a Roth IRA, without earlier answers; the PIN 7410',
  person: { pin: '7410' },
  application: undefined,
});
