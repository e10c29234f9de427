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
const no = new Refusal('No');
const better = new Refusal('It no longer exists');
const internal = { message: 'Oops', extensions: { code: 'INTERNAL_SERVER_ERROR' } };
const serviceError = (data: object | null, error: object) =>
  new CombinedGraphQLErrors({ data: data as never, errors: [error as typeof internal] });
const brokeDown = serviceError(null, internal);
const refusedInWords = serviceError(null, { message: 'Not today', extensions: { code: 'REFUSED' } });
const failedAfterwards = serviceError({ setName: { success: true } }, { message: 'No mail', extensions: {} });
const closedQuestion = createMFACancelledError();

type Case = {
  sent: string | Error;
  /** What looking finds; without it there is nowhere to look. */
  found?: string | null | Error;
  looksAfterRefusal?: boolean;
  ends: string | Error;
  looks?: number;
};

const give = async <Outcome>(outcome: Outcome | Error) => {
  if (outcome instanceof Error) throw outcome;
  return outcome;
};

/** The kind of an error decides how it is told. */
const tell = (outcome: unknown) =>
  outcome instanceof Error ? { name: outcome.name, message: outcome.message } : outcome;

test.each<[string, Case]>([
  ['that is answered needs no look', { sent: 'done', found: null, ends: 'done', looks: 0 }],
  ['that is refused is not looked for', { sent: no, found: 'done', ends: no, looks: 0 }],
  ['refused by GraphQL is not looked for', { sent: refusedInWords, found: 'done', ends: refusedInWords, looks: 0 }],
  [
    'whose question for a code was closed ends',
    { sent: closedQuestion, found: 'done', ends: closedQuestion, looks: 0 },
  ],
  ['whose answer is lost is found', { sent: lost, found: 'done', ends: 'done' }],
  ['that broke down in the service is found', { sent: brokeDown, found: 'done', ends: 'done' }],
  ['after which something failed is found', { sent: failedAfterwards, found: 'done', ends: 'done' }],
  ['that never arrived tells the first failure', { sent: lost, found: null, ends: lost }],
  ['of which nobody knows says so', { sent: lost, found: new Error('Down'), ends: new OutcomeUnknown(unknown) }],
  ['that nobody can look for says so', { sent: lost, ends: new OutcomeUnknown(unknown), looks: 0 }],
  ['of which somebody knows better tells that', { sent: lost, found: better, ends: better }],
  ['refused, as it was made before, is made', { sent: no, found: 'done', looksAfterRefusal: true, ends: 'done' }],
  ['refused and not made tells why', { sent: no, found: null, looksAfterRefusal: true, ends: no }],
  ['refused and not to be found tells why', { sent: no, found: new Error('Down'), looksAfterRefusal: true, ends: no }],
])('a change %s', async (_, { sent, found, looksAfterRefusal, ends, looks = 1 }) => {
  const lookUp = jest.fn(() => give(found ?? null));
  const ended = await change({
    send: () => give(sent),
    lookUp: found === undefined ? undefined : lookUp,
    looksAfterRefusal,
    unknown,
  }).catch((error: unknown) => error);
  expect(tell(ended)).toEqual(tell(ends));
  expect(lookUp).toHaveBeenCalledTimes(looks);
});

test.each(['send', 'lookUp'] as const)('a log-out during %s ends it', async (during) => {
  const leave = async () => {
    await Promise.resolve();
    startSession();
    throw lost;
  };
  const asked = { send: () => give<string>(lost), lookUp: () => give('done'), unknown, [during]: leave };
  await expect(change(asked)).rejects.toBeInstanceOf(SessionEnded);
});

const reply = (body: object, status: number) => new Response(JSON.stringify(body), { status });

test.each([
  ['a yes', reply({ success: true, id: 7 }, 200), { success: true, id: 7 }],
  ['a no in words', reply({ success: false, errorMsg: 'Too late' }, 400), new Refusal('Too late')],
  ['a no without words', reply({ success: false }, 200), new Refusal('Not possible')],
  ['a no of a service that broke down', reply({ success: false, errorMsg: 'Oops' }, 500), new OutcomeUnknown(unknown)],
  ['a yes of a service that broke down', reply({ success: true }, 504), new OutcomeUnknown(unknown)],
  ['a yes of who refuses', reply({ success: true }, 429), new OutcomeUnknown(unknown)],
  ['an answer that says neither', reply({}, 200), new OutcomeUnknown(unknown)],
])('%s is told from the others', async (_, response, ends) => {
  answer({ 'POST /name': response });
  const ended = await change({ send: async () => accepted(await POST('/name'), 'Not possible'), unknown }).catch(
    (error: unknown) => error,
  );
  expect(tell(ended)).toEqual(tell(ends));
});
