import { waitFor } from '@testing-library/react-native';

import { ConfigDocument } from '../../graphql/generated/operations';
import { initializeFeatureFlags } from '../flags/cache';
import { graphQLClient } from '../graphql/client';
import { SessionEnded, startSession } from '../session';
import { eventBus } from '../store/eventBus';
import { answer, createCoreStore, makeAccount, makeUser } from '../testing';
import { NoUser, user } from './user';

jest.mock('../analytics/facade');
jest.mock('../socket/socket');

const account = makeAccount();
const service = {
  'GET /user': { success: true, user: makeUser() },
  'GET /user/default-account': { success: true, account },
  'GET /user/v2/accounts': { success: true, accounts: [account] },
};

beforeEach(() => {
  eventBus.register('user/load', () => () => undefined);
  eventBus.register('account/current/load', () => () => undefined);
});

test('a loaded investor lands at home with their default account', async () => {
  answer(service);
  const { dispatch, getState, route } = createCoreStore();
  await dispatch(user.load(false));
  expect(route()).toBe('__SignedIn');
  expect(getState().user.handledUser).toBe(true);
  expect(getState().accounts.generalAccountSwitcherId).toBe('A1');
});

test('a late response to an older request does not replace the newer user', async () => {
  const { dispatch, getState } = createCoreStore();
  const older = Promise.withResolvers<object>();
  answer({ 'GET /user': older.promise });
  const late = dispatch(user.fetchUser());
  answer({ 'GET /user': { success: true, user: makeUser({ userId: 'new' }) } });
  await dispatch(user.fetchUser());
  older.resolve({ success: true, user: makeUser({ userId: 'old' }) });
  await late;
  expect(getState().user.user?.userId).toBe('new');
});

const inJson = (body: object, status: number) => new Response(JSON.stringify(body), { status });

test.each([
  ['has no user', { success: false }],
  ['refuses', new Response('<html>', { status: 401 })],
  ['refuses in JSON', inJson({ message: 'Unauthorized' }, 401)],
])('a reply that %s means that nobody is signed in', async (_, reply) => {
  answer({ ...service, 'GET /user': reply });
  const { dispatch, route } = createCoreStore();
  await expect(dispatch(user.load(true))).rejects.toBeInstanceOf(NoUser);
  expect(route()).toBe('Splash');
});

test.each([
  ['a lost connection', new TypeError('Network request failed')],
  ['a gateway error', inJson({ message: 'Service Unavailable' }, 503)],
  ['a service failure', inJson({ success: false }, 500)],
  ['a rate limit', inJson({ success: false }, 429)],
])('%s does not mean that nobody is signed in', async (_, reply) => {
  answer({ 'GET /user': reply });
  await expect(createCoreStore().dispatch(user.load(true))).rejects.not.toBeInstanceOf(NoUser);
});

test.each([
  ['nobody is signed in', { success: false }],
  ['the sign-in cannot be checked', new TypeError('Network request failed')],
])('all data is requested while the sign-in is still being checked, and none is kept when %s', async (_, reply) => {
  let answerUser!: (value: object) => void;
  const Config = { data: { Config: { __typename: 'ConfigResponse', isBadVersion: false } } };
  const calls = answer({ ...service, Config, 'GET /user': new Promise((resolve) => (answerUser = resolve)) });
  const query = { query: ConfigDocument, variables: { version: '1' } };
  eventBus.register('user/load', () => () => graphQLClient.query(query).catch(() => {}));
  const { dispatch, getState } = createCoreStore();
  const load = dispatch(user.load(true));
  const requests = ['featureFlags', 'Config', 'GET /user/default-account', 'GET /user/v2/accounts'];
  await waitFor(() => expect(calls.map(({ call }) => call)).toEqual(expect.arrayContaining(requests)));
  answerUser(reply);
  await expect(load).rejects.toBeInstanceOf(Error);
  await new Promise(setImmediate);
  expect(getState().accounts.currAccount).toBeNull();
  expect(getState().admin.accounts).toEqual([]);
  expect(graphQLClient.cache.extract()).toEqual({});
});

test('a start after a failed one sends new requests, even while earlier ones are still pending', async () => {
  const Config = { data: { Config: { __typename: 'ConfigResponse', isBadVersion: false } } };
  const results: unknown[] = [];
  const query = { query: ConfigDocument, variables: { version: '1' } };
  eventBus.register('user/load', () => async () => results.push((await graphQLClient.query(query)).data));
  const { dispatch, route } = createCoreStore();
  answer({ ...service, 'GET /user': new TypeError('Network request failed'), Config: new Promise(() => {}) });
  await expect(dispatch(user.load(true))).rejects.toThrow('Network request failed');
  answer({ ...service, Config });
  await dispatch(user.load(true));
  await waitFor(() => expect(results).toEqual([Config.data]));
  expect(route()).toBe('__SignedIn');
});

test('a log-in requests the investor’s flags, even while those for visitors are still loading', async () => {
  let reply!: (value: object) => void;
  const calls = answer({ ...service, featureFlags: new Promise((resolve) => (reply = resolve)) });
  const loads = [initializeFeatureFlags(), createCoreStore().dispatch(user.load(false))];
  await waitFor(() => expect(calls.filter(({ call }) => call === 'featureFlags')).toHaveLength(2));
  reply({ data: {} });
  await Promise.all(loads);
});

test.each([
  ['a lost connection', 'GET /user/v2/accounts', new TypeError('Network request failed')],
  ['a failed list of accounts', 'GET /user/v2/accounts', { success: false }],
  ['a missing default account', 'GET /user/default-account', { success: false }],
])('%s stops a log-in, but not an investor who is already signed in', async (_, call, reply) => {
  answer({ ...service, [call]: reply });
  const { dispatch, route } = createCoreStore();
  await expect(dispatch(user.load(false))).rejects.toBeInstanceOf(Error);
  expect(route()).toBe('Splash');
  await dispatch(user.load(true));
  expect(route()).toBe('__SignedIn');
});

test.each(['GET /user', 'GET /user/v2/accounts'] as const)(
  'when the response to %s arrives after the session has ended, nothing opens',
  async (call) => {
    let reply!: (value: object) => void;
    const calls = answer({ ...service, [call]: new Promise((resolve) => (reply = resolve)) });
    const { dispatch, getState, route } = createCoreStore();
    const load = dispatch(user.load(false));
    await waitFor(() => expect(calls.map((made) => made.call)).toContain(call));
    startSession();
    reply(service[call]);
    await expect(load).rejects.toBeInstanceOf(SessionEnded);
    expect(getState().admin.accounts).toEqual([]);
    expect(route()).toBe('Splash');
  },
);
