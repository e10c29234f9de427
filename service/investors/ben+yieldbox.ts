/*
 * Switches Yieldbox on for Ben, with its question already answered, and empties his list of
 * deposits.
 */
import { type DemoInvestor, variantOf } from '../world/demoInvestor.ts';
import { investor as ben } from './ben.ts';

export const investor: DemoInvestor = variantOf(ben, 'yieldbox', {
  purpose: 'has Yieldbox, and has never invested',
  person: { yieldboxEnabled: true, hasAnsweredForYieldbox: true },
  deposits: [],
});
