import { RecentActivityDocument, TransactionAllocationDocument } from '../../graphql/generated/operations';
import { graphql } from '../../graphql/generated/typed';
import { graphQLClient } from '../graphql/client';
import { promiseTimeout } from '../promiseTimeout';
import { inSession, SessionEnded } from '../session';
import { findOrdersOf, forgetOrder, type MovementIds, noteMovement, type Order } from './orderBook';

// Whether money has moved, told by an account's recent activity: what is sent carries no id to ask for.

const PATIENCE = 5000;

const fetchRows = async (accountId: string) => {
  const { data } = await inSession(
    graphQLClient.query({
      query: RecentActivityDocument,
      variables: { accountId },
      fetchPolicy: 'network-only',
      // The answer to an earlier question would not know yet what has been sent since.
      context: { queryDeduplication: false },
    }),
  );
  const rows = data?.recentActivity?.rows;
  if (!rows) throw new Error('The service did not tell the recent activity');
  return rows;
};

const idsOf = (rows: { rowId: string | null }[]) => rows.flatMap(({ rowId }) => rowId ?? []);

export const fetchKnownRows = async (accountId: string) => idsOf(await fetchRows(accountId));

/** The same for what is about to be sent: null when the service can't tell, a failure only without a connection. */
export const fetchKnownRowsInTime = async (accountId: string) => {
  try {
    return await promiseTimeout(PATIENCE, fetchKnownRows(accountId));
  } catch (error) {
    if (error instanceof SessionEnded || error instanceof TypeError) throw error;
    return null;
  }
};

/** What a movement comes to. Fails when the service can't tell. */
const fetchAmount = async (accountId: string, movementId: string) => {
  const { data } = await inSession(
    graphQLClient.query({
      query: TransactionAllocationDocument,
      variables: { input: { accountId, movementId } },
      fetchPolicy: 'network-only',
    }),
  );
  const parts = data?.transactionAllocation?.details?.destinations;
  if (!parts?.length) throw new Error('The service did not tell how a movement is allocated');
  return parts.reduce((sum, part) => {
    if (typeof part?.amount !== 'number') throw new Error('A part of a movement has no amount');
    return sum + part.amount;
  }, 0);
};

/** To the cent: parts are fractions of it. */
const isAmount = (found: number, amount: number) => Math.abs(Math.abs(found) - amount) < 0.01;

/** Prices move until a sale, but hardly that much. */
const isWorth = (found: number, worth: number) => Math.abs(found) > worth / 2 && Math.abs(found) < worth * 2;

/** Whether a movement comes to what was ordered, as far as that is known. Fails when the service can't tell. */
const comesTo = async ({ accountId, amount, worth }: Order, movementId: string) => {
  if (amount !== undefined) return isAmount(await fetchAmount(accountId, movementId), amount);
  return worth === undefined || isWorth(await fetchAmount(accountId, movementId), worth);
};

const isNewFor = ({ knownRows, otherRows }: Order, row: string) =>
  !knownRows?.includes(row) && !otherRows.includes(row);

/** Called off, in this app or elsewhere, or returned: the money is where it was. */
const wasUndone = ({ tag }: { tag: { text: string | null } | null }) =>
  tag?.text === 'Canceled' || tag?.text === 'Issue';

const OfCategory = graphql(`
  query MovementsOfCategory($args: ActivityCenterInput) {
    activityCenter(args: $args) {
      id
      activities {
        activityId
      }
    }
  }
`);

/** A withdrawal of the same amount is no deposit, whoever has made it. */
const isOfOtherKind = async ({ kind }: Order, movementId: string) => {
  const other = kind === 'deposit' ? 'WITHDRAWAL' : 'DEPOSIT_INVESTMENT';
  const { data } = await inSession(
    graphQLClient.query({
      query: OfCategory,
      variables: { args: { externalActivityCategoryFilter: [other] } },
      fetchPolicy: 'no-cache',
    }),
  );
  const activities = data?.activityCenter?.activities;
  if (!activities) throw new Error('The service did not tell what kind a movement is');
  return activities.some((activity) => activity?.activityId === movementId);
};

/** Those that a movement can belong to. */
const findOwners = async (movementId: string, orders: Order[]) => {
  const isOwn = await Promise.all(
    orders.map(async (order) => isNewFor(order, movementId) && !order.accepted && comesTo(order, movementId)),
  );
  return orders.filter((_, place) => isOwn[place]);
};

/**
 * The one movement of this amount, or of about this worth when the amount is not known, that is new since then; null
 * when there is none. Fails when nobody can tell.
 */
export const findNewMovement = async (order: Order): Promise<MovementIds | null> => {
  const unknown = (await fetchRows(order.accountId)).filter(
    (row) =>
      isNewFor(order, row.rowId ?? '') &&
      (row.rowType === 'Transfer' || row.rowType === 'SystemIntent') &&
      !wasUndone(row),
  );
  const candidates = await Promise.all(
    unknown.map(async ({ rowId, rowType }) => {
      if (!rowId) throw new Error('A new movement has no id');
      const ids = { movementId: rowId, ...(rowType === 'SystemIntent' && { systemIntentId: rowId }) };
      return (await comesTo(order, rowId)) && !(await isOfOtherKind(order, rowId)) ? ids : [];
    }),
  );
  const [first, ...others] = candidates.flat();
  if (!first) return null;
  const rivals = (await findOrdersOf(order.accountId)).filter(({ id, kind }) => id !== order.id && kind === order.kind);
  // Without a list from before, it could be an old one.
  const isClear = !others.length && order.knownRows && !(await findOwners(first.movementId, rivals)).length;
  if (!isClear) throw new Error('It is not clear which movement is the one');
  return first;
};

/** An accepted one, as long as nobody is known to have called it off since; else null. */
export const findAccepted = async (accountId: string, accepted: MovementIds) => {
  const rows = await fetchRows(accountId).catch((error: unknown) => {
    if (error instanceof SessionEnded) throw error;
    return [];
  });
  const ids = [accepted.movementId, accepted.systemIntentId];
  return rows.some((row) => row.rowId && ids.includes(row.rowId) && wasUndone(row)) ? null : accepted;
};

/**
 * For a movement that the investor calls off: they know that it went through, so its order ends, also when its answer was
 * lost. No other is taken for it any more.
 */
export const forgetMovement = async ({ accountId, ...ids }: MovementIds & { accountId: string }) => {
  const orders = await findOrdersOf(accountId);
  const accepted = orders.find((order) => order.accepted?.movementId === ids.movementId);
  const listed = orders.filter(({ knownRows }) => knownRows);
  const owners = accepted
    ? [accepted]
    : await promiseTimeout(PATIENCE, findOwners(ids.movementId, listed)).catch(() => []);
  if (owners.length === 1) await forgetOrder(owners[0]!);
  await noteMovement(ids);
};
