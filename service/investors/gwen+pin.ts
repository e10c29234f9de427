import { likeness } from '../world/demoInvestor.ts';
import { giveRewards, investor as gwen } from './gwen.ts';

export const investor = likeness(gwen, 'pin', {
  purpose: 'the PIN 2468',
  link: undefined,
  person: { pin: '2468' },
  begin: giveRewards('gwen-pin'),
});
