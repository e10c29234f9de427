/*
 * Variant with accounts, banks, deposits and rollovers emptied; begin goes too, as it works on
 * account 'T1'.
 */
import { variantOf } from '../world/demoInvestor.ts';
import { investor as otis } from './otis.ts';

export const investor = variantOf(otis, 'back', {
  purpose: 'has left: the server-driven home with an announcement at its top',
  link: undefined,
  person: { state: 'churned' },
  accounts: [],
  banks: [],
  deposits: [],
  rolledOver: [],
  begin: undefined,
});
