/*
 * Variant that hands variantOf nothing but a purpose of its own.
 */
import { variantOf } from '../world/demoInvestor.ts';
import { investor as nia } from './nia.ts';

export const investor = variantOf(nia, 'splash', { purpose: 'a splash before she opens an account' });
