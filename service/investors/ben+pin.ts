/*
 * Gives Ben a PIN and keeps all his other data.
 */
import { variantOf } from '../world/demoInvestor.ts';
import { investor as ben } from './ben.ts';

export const investor = variantOf(ben, 'pin', { purpose: 'the PIN 2468', person: { pin: '2468' } });
