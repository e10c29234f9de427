import { ownerOf } from './accounts.ts';
import type { Investor, Movement, World } from './types.ts';

/** Their next deposits wait, too. */
export const mustSendDocuments = ({ documents }: Investor) =>
  documents.some(({ status }) => status.startsWith('NEEDS_'));

/** Whether it waits until its investor has sent what proves who they are: until then nobody can say when it happens. */
export const waitsForDocuments = (world: World, { accountId, status, needsDocuments }: Movement) => {
  const investor = ownerOf(world, accountId);
  return needsDocuments === true && status === 'Pending' && investor !== undefined && mustSendDocuments(investor);
};

/** What an investor is asked to send: nothing any more once the deposits are canceled that waited for it. */
export const documentsAskedOf = (world: World, investor: Investor) => {
  const waiting = world.movements.filter(
    ({ accountId, needsDocuments }) => needsDocuments && ownerOf(world, accountId) === investor,
  );
  const isCalledOff = waiting.length > 0 && waiting.every(({ status }) => status === 'Canceled');
  return isCalledOff && !investor.restrictions.length ? [] : investor.documents;
};
