import { ownerOf } from './accounts.ts';
import type { Movement, World } from './types.ts';

/** Held until its investor has sent what proves who they are: until then nobody can say when it happens. */
export const waitsForDocuments = (world: World, { accountId, status, isHeld }: Movement) => {
  if (!isHeld || status !== 'Pending') return false;
  const documents = ownerOf(world, accountId)?.documents ?? [];
  return documents.some((document) => document.status.startsWith('NEEDS_'));
};
