import { ownerOf } from './accounts.ts';
import type { Investor, Movement, World } from './types.ts';

/** Their next deposits wait until the documents are sent. */
export const mustSendDocuments = ({ documents }: Investor) =>
  documents.some(({ status }) => status.startsWith('NEEDS_'));

/** Whether a movement waits for its investor's documents. Its date is unknown until they are sent. */
export const waitsForDocuments = (world: World, { accountId, status, needsDocuments }: Movement) => {
  const investor = ownerOf(world, accountId);
  return needsDocuments === true && status === 'Pending' && investor !== undefined && mustSendDocuments(investor);
};

/** Documents requested from an investor: none once all deposits that waited for them are canceled. */
export const requestedDocuments = (world: World, investor: Investor) => {
  const waiting = world.movements.filter(
    ({ accountId, needsDocuments }) => needsDocuments && ownerOf(world, accountId) === investor,
  );
  const isCalledOff = waiting.length > 0 && waiting.every(({ status }) => status === 'Canceled');
  return isCalledOff && !investor.restrictions.length ? [] : investor.documents;
};
