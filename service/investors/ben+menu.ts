/*
 * Turns on one more flag for Ben, spreading his others first to keep them.
 */
import { variantOf } from '../world/demoInvestor.ts';
import { investor as ben } from './ben.ts';

export const investor = variantOf(ben, 'menu', {
  purpose: 'meets the menu of offerings where money is added',
  person: { flags: { ...ben.person.flags, 'velor-menu': true } },
});
