/*
 * The investor without an account, with one flag switched on for the menu.
 */
import { variantOf } from '../world/demoInvestor.ts';
import { investor as nia } from './nia.ts';

export const investor = variantOf(nia, 'menu', {
  purpose: 'no account yet; meets the menu of offerings at home',
  person: { flags: { 'velor-menu': true } },
});
