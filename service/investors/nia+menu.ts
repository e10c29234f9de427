import { likeness } from '../world/demoInvestor.ts';
import { investor as nia } from './nia.ts';

export const investor = likeness(nia, 'menu', {
  purpose: 'no account yet; meets the menu of offerings at home',
  person: { flags: { 'velor-menu': true } },
});
