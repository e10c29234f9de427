import { likeness } from '../world/demoInvestor.ts';
import { investor as ben } from './ben.ts';

export const investor = likeness(ben, 'pin', { purpose: 'the PIN 2468', person: { pin: '2468' } });
