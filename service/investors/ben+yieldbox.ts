import { type DemoInvestor, likeness } from '../world/demoInvestor.ts';
import { investor as ben } from './ben.ts';

export const investor: DemoInvestor = likeness(ben, 'yieldbox', {
  purpose: 'has Yieldbox, and has never invested',
  person: { yieldboxEnabled: true, hasAnsweredForYieldbox: true },
  deposits: [],
});
