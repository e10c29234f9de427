/*
 * Derives a second investor with outstanding documents from the one in omar.ts, with personal data
 * of her own and a restriction.
 */
import { type DemoInvestor, variantOf } from '../world/demoInvestor.ts';
import { depositWithoutDocuments, investor as omar } from './omar.ts';

export const investor: DemoInvestor = variantOf(omar, 'rhea', {
  purpose: 'must send documents, and her account is restricted',
  person: {
    userId: 'rhea',
    email: 'rhea@example.com',
    firstName: 'Rhea',
    lastName: 'Castellanos',
    phone: '5553337788',
    restrictions: [{ type: 'locked', reason: 'Unusual activity' }],
  },
  // Stands in for the base's begin, since the ids of this variant end in '-rhea'.
  begin: (world) => depositWithoutDocuments(world, 'O1-rhea', 'bank-O1-rhea'),
});
