import { currentSession } from '../session';
import type { FoundMovement } from './activity';
import type { SubmissionMemory } from './submission';

// What was left open, for whoever leaves its flow and begins anew: the flow's own memory is gone then.

export type OrderKind = 'deposit' | 'withdrawal';

/** Some looks never get clear: nobody may be kept from sending for good. */
const KEPT = 10 * 60_000;

type OpenOrder = { order: SubmissionMemory; session: number; until: number };

let orders = new Map<string, OpenOrder>();

const keyOf = (kind: OrderKind, accountId: string) => `${kind} ${accountId}`;

export const findOpenOrder = (kind: OrderKind, accountId: string) => {
  const kept = orders.get(keyOf(kind, accountId));
  return kept?.session === currentSession() && Date.now() < kept.until ? kept.order : undefined;
};

/** One that is kept already stays as it is, but for longer. */
export const keepOpenOrder = (kind: OrderKind, order: SubmissionMemory) => {
  const kept = findOpenOrder(kind, order.accountId) ?? order;
  orders.set(keyOf(kind, order.accountId), { order: kept, session: currentSession(), until: Date.now() + KEPT });
};

export const forgetOpenOrder = (kind: OrderKind, accountId: string) => void orders.delete(keyOf(kind, accountId));

/** What was accepted since then must not be taken for what was left open. */
export const tellFromOpenOrders = (accepted: object) => {
  const { movementId, systemIntentId } = accepted as Partial<FoundMovement>;
  const rows = [movementId, systemIntentId].filter((row) => row !== undefined);
  orders = new Map(
    [...orders].map(([key, { order, ...kept }]) => {
      const knownRows = order.knownRows && [...order.knownRows, ...rows];
      return [key, { ...kept, order: { ...order, knownRows } }];
    }),
  );
};
