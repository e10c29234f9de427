import { createBackend } from '../../../service/backend';
import { demo } from '../../../service/world/investors';
import { ConfigDocument, ResendMfaDocument, WithdrawDocument } from '../../graphql/generated/operations';
import { RetryableGraphQLError } from './errors';
import { createTestClient } from './testing';

afterEach(() => jest.restoreAllMocks());

const withdrawal = {
  accountId: 'A1',
  strategyKey: 'corestone',
  destination: 'external',
  sourceId: 'bank-A1',
  amount: 1000,
  type: 'dollars',
} as const;

test('a query that the service fails is sent three times, a mutation once', async () => {
  const backend = createBackend();
  const { controls } = backend;
  const client = createTestClient({ backend });
  // Removes the random delay between retries.
  jest.spyOn(Math, 'random').mockReturnValue(0);
  const errors = [{ message: 'away', code: 'INTERNAL_SERVER_ERROR' }];
  controls.setFault('Config', { errors });
  controls.setFault('ResendMFA', { errors });
  await expect(client.query({ query: ConfigDocument, variables: { version: '1' } })).rejects.toThrow(
    RetryableGraphQLError,
  );
  await expect(client.mutate({ mutation: ResendMfaDocument, variables: { token: '' } })).rejects.toThrow(
    RetryableGraphQLError,
  );
  expect([controls.callsOf('Config').length, controls.callsOf('ResendMFA').length]).toEqual([3, 1]);
});

test('a withdrawal whose response is lost was made, fails for its caller and is not sent again', async () => {
  const backend = createBackend();
  const client = createTestClient({ backend });
  const count = backend.world.movements.length;
  const confirmed: Promise<void>[] = [];
  const subscription = client.subscribeMFARequired(({ mfaToken, confirm }) => {
    backend.controls.setFault('withdraw', { carriedOut: true, html: 502 });
    confirmed.push(confirm(mfaToken, demo.codes.Sms));
  });
  await expect(client.mutate({ mutation: WithdrawDocument, variables: withdrawal })).rejects.toThrow('502');
  await Promise.all(confirmed);
  subscription.unsubscribe();
  expect(backend.controls.callsOf('withdraw')).toHaveLength(2);
  expect(backend.world.movements).toHaveLength(count + 1);
});

test('a withdrawal waits for the right code and moves the money once', async () => {
  const backend = createBackend();
  const client = createTestClient({ backend });
  const count = backend.world.movements.length;
  const refusals: string[] = [];
  const subscription = client.subscribeMFARequired(({ mfaToken, confirm }) => {
    void confirm(mfaToken, '000000')
      .catch((error: Error) => refusals.push(error.message))
      .then(() => confirm(mfaToken, demo.codes.Sms));
  });
  const { data } = await client.mutate({ mutation: WithdrawDocument, variables: withdrawal });
  subscription.unsubscribe();
  expect(refusals).toEqual(['That code is wrong.']);
  expect(data?.withdraw?.success).toBe(true);
  expect(backend.world.movements).toHaveLength(count + 1);
});
