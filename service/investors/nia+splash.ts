import { likeness } from '../world/demoInvestor.ts';
import { investor as nia } from './nia.ts';

export const investor = likeness(nia, 'splash', { purpose: 'a splash before she opens an account' });
