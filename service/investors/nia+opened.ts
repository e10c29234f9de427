/*
 * Variant with an open but unverified account, whose id carries the variant's name; no bank or
 * deposit is given.
 */
import { variantOf } from '../world/demoInvestor.ts';
import { investor as nia } from './nia.ts';

export const investor = variantOf(nia, 'opened', {
  purpose: 'an account without a bank or money, and a promo code',
  person: { state: 'open', isVerified: false, promoCode: 'FIRST50' },
  accounts: [{ accountId: 'N1-opened', type: 'individual', label: 'Individual', opened: '2026-03-12' }],
});
