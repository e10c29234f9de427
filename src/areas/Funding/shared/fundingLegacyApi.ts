import { pathSegment } from '../../../core/rest/pathSegment';
import { POST, type Reply } from '../../../core/rest/client';
import { currentSession, inSession } from '../../../core/session';
import { UnexpectedError } from '../../../core/store/messageToShow';
import { judge, Refusal } from '../../../core/submission/judge';
import { MAY_TIME_OUT, SAFE_TO_RETRY } from '../../../core/timeLimits';
import { uuidV5 } from '../../../platform/uuidV5';
import { randomId } from '../../../platform/randomId';
import { sanitizeDestinations } from '../engine/readState';
import type { FundingDestination, FundingRecurrence, FundingV3State } from './fundingState';

// Requests to the older REST API.

export const AMOUNT_INVALID = 'Amount is invalid. Please try again and contact support if the problem persists.';

const NOT_SET_UP = `There was a problem setting up your recurring\n${' '.repeat(12)}deposit. Please contact support.`;

export type RecurringOrder = {
  bankAccount: { id: string } | undefined;
  amount: number | undefined;
  recurring: FundingRecurrence | null | undefined;
  destinations: FundingDestination[];
  replaceExisting?: boolean;
};

type RecurringReply = Reply & { summary?: { id: string }; firstTimeFunded?: boolean };

const check = ({ bankAccount, recurring, amount = 0 }: RecurringOrder) => {
  if (!bankAccount) {
    throw new Error(
      'No bank account found to transfer recurring from. Please restart the app and contact support if the problem persists.',
    );
  }
  if (!recurring) throw new UnexpectedError('No recurring information found');
  if (!(amount > 0)) throw new Error(AMOUNT_INVALID);
};

/** Request without its id. */
const describe = ({ bankAccount, amount = 0, recurring, destinations, replaceExisting }: RecurringOrder) => ({
  bankId: bankAccount?.id ?? '',
  transfer: { amount, destinations: sanitizeDestinations(destinations), instant: true, replaceExisting, ...recurring },
});

type Described = ReturnType<typeof describe>;

/** Makes request ids unique to this run of the app. */
let namespace: string | undefined;
/** Number of requests that the service has, or may have, received. */
let requests = 0;
/** Request whose response was lost. Repeated with the same id, the service carries it out only once. */
let unknownRequest: (Described & { requestId: string; session: number }) | undefined;
let isSending = false;

const isSame = (a: Described, b: Described) => {
  const contentOf = ({ bankId, transfer }: Described) =>
    JSON.stringify([bankId, { ...transfer, replaceExisting: undefined }]);
  return contentOf(a) === contentOf(b);
};

const findUnknown = (asked: Described) =>
  unknownRequest?.session === currentSession() && isSame(unknownRequest, asked) ? unknownRequest : undefined;

/** Whether this order was sent before and its response was lost. */
export const isRecurringTransferUnknown = (order: RecurringOrder) => findUnknown(describe(order)) !== undefined;

/**
 * Call after deleting a recurring transfer, so that the same order counts as a new one. While the schedule exists,
 * sending the order again must lead to its receipt.
 */
export const forgetUnknownTransfer = () => {
  if (!unknownRequest || isSending) return;
  unknownRequest = undefined;
  requests += 1;
};

const makeRequestId = ({ amount, accountId = '', destinations = [] }: FundingV3State) => {
  const strategies = sanitizeDestinations(destinations).map(({ destination }) => destination.toLowerCase());
  const name = [String(amount || 0), accountId, ...strategies.sort(), ...(requests ? [String(requests)] : [])];
  namespace ??= randomId();
  return uuidV5(namespace, name.join('_'));
};

/**
 * Sends an order. If its response was lost before, repeats the same request. Throws when the response is lost again.
 */
export const submitRecurringTransfer = async (order: RecurringOrder, state: FundingV3State) => {
  check(order);
  const asked = describe(order);
  const repeated = findUnknown(asked);
  if (unknownRequest && !repeated) requests += 1;
  const sent = repeated ?? { ...asked, requestId: await makeRequestId(state), session: currentSession() };
  unknownRequest = sent;
  const { amount, destinations, instant, ...others } = sent.transfer;
  const transfer = { amount, destinations, instant, requestId: sent.requestId, ...others };
  const path = `/transfer/${pathSegment(sent.bankId)}/recurring`;
  isSending = true;
  try {
    const reply = await inSession(POST<RecurringReply>(path, { transfer }, SAFE_TO_RETRY));
    const verdict = judge(reply);
    const movementId = verdict === 'yes' ? reply.summary?.id : undefined;
    if (verdict === 'no' || movementId) {
      unknownRequest = undefined;
      requests += 1;
    }
    if (verdict === 'no') throw new Refusal(NOT_SET_UP);
    // A success without a transfer id has no receipt to show: sending the same request again returns the id.
    if (!movementId) throw new TypeError('Response not successful');
    return { movementId, firstTimeFunded: reply.firstTimeFunded };
  } finally {
    isSending = false;
  }
};

/** Sends the answers about a rollover, and the IRA that receives it. */
export const submitIraRolloverTransfer = (request: FundingV3State['ira'] & { accountId?: string }) =>
  POST('/transfer/rollover', request, MAY_TIME_OUT);
