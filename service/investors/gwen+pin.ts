/*
 * Adds a PIN to Gwen and drops her link.
 */
import { variantOf } from '../world/demoInvestor.ts';
import { setUpRewards, investor as gwen } from './gwen.ts';

/**
 * The setup finds its investor by userId, so it is made anew for gwen-pin.
 */
export const investor = variantOf(gwen, 'pin', {
  purpose: 'the PIN 2468',
  link: undefined,
  person: { pin: '2468' },
  begin: setUpRewards('gwen-pin'),
});
