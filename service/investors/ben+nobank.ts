import { likeness } from '../world/demoInvestor.ts';
import { investor as ben } from './ben.ts';

export const investor = likeness(ben, 'nobank', {
  purpose: 'no bank and no cash',
  banks: [],
  deposits: [['B1-nobank', '2025-06-02', { corestone: 2500, steadyline: 2000 }]],
});
