import { CombinedGraphQLErrors } from '@apollo/client/errors';

import { createMFACancelledError } from '../graphql/errors';
import { POST } from '../rest/client';
import { SessionEnded, startSession } from '../session';
import { OutcomeUnknown } from '../store/messageToShow';
import { answer } from '../testing';
import { change } from './change';
import { accepted, Refusal } from './judge';

const unknown = 'It may have been changed';
const lost = new TypeError('Failed to fetch');
const refusal = new Refusal('No');
const refusalOfLookUp = new Refusal('It no longer exists');
const internal = { message: 'Oops', extensions: { code: 'INTERNAL_SERVER_ERROR' } };
const serviceError = (data: object | null, error: object) =>
  new CombinedGraphQLErrors({ data: data as never, errors: [error as typeof internal] });
const internalError = serviceError(null, internal);
const graphQLRefusal = serviceError(null, { message: 'Not today', extensions: { code: 'REFUSED' } });
const errorAfterSuccess = serviceError({ setName: { success: true } }, { message: 'No mail', extensions: {} });
const mfaCancelled = createMFACancelledError();

type Case = {
  sent: string | Error;
  /** Result of the lookup. Undefined if the change has none. */
  found?: string | null | Error;
  lookUpAfterRefusal?: boolean;
  result: string | Error;
  lookUps?: number;
};

const settle = async <Outcome>(outcome: Outcome | Error) => {
  if (outcome instanceof Error) throw outcome;
  return outcome;
};

/** Errors are compared by class and message. */
const toComparable = (outcome: unknown) =>
  outcome instanceof Error ? { name: outcome.name, message: outcome.message } : outcome;

test.each<[string, Case]>([
  ['with a response is not looked up', { sent: 'done', found: null, result: 'done', lookUps: 0 }],
  ['that is refused is not looked up', { sent: refusal, found: 'done', result: refusal, lookUps: 0 }],
  [
    'that GraphQL refuses is not looked up',
    { sent: graphQLRefusal, found: 'done', result: graphQLRefusal, lookUps: 0 },
  ],
  [
    'whose request for a code is canceled is not looked up',
    { sent: mfaCancelled, found: 'done', result: mfaCancelled, lookUps: 0 },
  ],
  ['whose response is lost is looked up', { sent: lost, found: 'done', result: 'done' }],
  ['with an internal error is looked up', { sent: internalError, found: 'done', result: 'done' }],
  ['with an error after its success is looked up', { sent: errorAfterSuccess, found: 'done', result: 'done' }],
  ['that was not made throws the first error', { sent: lost, found: null, result: lost }],
  [
    'whose lookup fails has an unknown outcome',
    { sent: lost, found: new Error('Down'), result: new OutcomeUnknown(unknown) },
  ],
  ['without a lookup has an unknown outcome', { sent: lost, result: new OutcomeUnknown(unknown), lookUps: 0 }],
  [
    'whose lookup throws a refusal throws that refusal',
    { sent: lost, found: refusalOfLookUp, result: refusalOfLookUp },
  ],
  [
    'that is refused because it was made before succeeds',
    { sent: refusal, found: 'done', lookUpAfterRefusal: true, result: 'done' },
  ],
  [
    'that is refused and was not made throws the refusal',
    { sent: refusal, found: null, lookUpAfterRefusal: true, result: refusal },
  ],
  [
    'that is refused and whose lookup fails throws the refusal',
    { sent: refusal, found: new Error('Down'), lookUpAfterRefusal: true, result: refusal },
  ],
])('a change %s', async (_, { sent, found, lookUpAfterRefusal, result, lookUps = 1 }) => {
  const lookUp = jest.fn(() => settle(found ?? null));
  const actual = await change({
    send: () => settle(sent),
    lookUp: found === undefined ? undefined : lookUp,
    lookUpAfterRefusal,
    unknown,
  }).catch((error: unknown) => error);
  expect(toComparable(actual)).toEqual(toComparable(result));
  expect(lookUp).toHaveBeenCalledTimes(lookUps);
});

test.each(['send', 'lookUp'] as const)('a log-out during %s ends the change', async (during) => {
  const logOut = async () => {
    await Promise.resolve();
    startSession();
    throw lost;
  };
  const request = { send: () => settle<string>(lost), lookUp: () => settle('done'), unknown, [during]: logOut };
  await expect(change(request)).rejects.toBeInstanceOf(SessionEnded);
});

const reply = (body: object, status: number) => new Response(JSON.stringify(body), { status });

test.each([
  ['a success', reply({ success: true, id: 7 }, 200), { success: true, id: 7 }],
  ['a refusal with a message', reply({ success: false, errorMsg: 'Too late' }, 400), new Refusal('Too late')],
  ['a refusal without a message', reply({ success: false }, 200), new Refusal('Not possible')],
  ['a refusal with status 500', reply({ success: false, errorMsg: 'Oops' }, 500), new OutcomeUnknown(unknown)],
  ['a success with status 504', reply({ success: true }, 504), new OutcomeUnknown(unknown)],
  ['a success with status 429', reply({ success: true }, 429), new OutcomeUnknown(unknown)],
  ['a response without a `success` field', reply({}, 200), new OutcomeUnknown(unknown)],
])('%s gets the right result', async (_, response, result) => {
  answer({ 'POST /name': response });
  const actual = await change({ send: async () => accepted(await POST('/name'), 'Not possible'), unknown }).catch(
    (error: unknown) => error,
  );
  expect(toComparable(actual)).toEqual(toComparable(result));
});
