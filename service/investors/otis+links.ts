/*
 * Variant with a single link; its rolled-over account is named with the variant's suffix, and the
 * base's begin is dropped.
 */
import { variantOf } from '../world/demoInvestor.ts';
import { investor as otis } from './otis.ts';

export const investor = variantOf(otis, 'links', {
  purpose: 'each log-in begins with another announcement',
  link: 'announcement/cash',
  person: { earnsInterest: false, flags: { 'pricing-changes-evergreen': false } },
  rolledOver: ['T2-links'],
  begin: undefined,
});
