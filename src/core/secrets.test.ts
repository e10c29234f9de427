import * as Sentry from '@sentry/react-native';

import { ResendMfaDocument } from '../graphql/generated/operations';
import { serializeErrors } from '../utils/serializeErrors';
import { admin } from './accounts/admin';
import { analyticsClient, attribution, replay } from './analytics/testServices';
import { graphQLClient } from './graphql/client';
import { throwErrorSafe } from './reporting/errors';
import { login } from './signIn/login';
import { updatePin } from './signIn/pin';
import { getToken } from './storage/token';
import { eventBus } from './store/eventBus';
import { answer, createCoreStore, makeAccount, makeUser } from './testing';

jest.mock('../platform/alert');
jest.mock('../platform/secureStorage');
jest.mock('./socket/socket');
jest.mock('./config/config', () => ({ ...jest.requireActual('./config/config'), LOGGER_ENV: 'prod' }));

const toToken = (claims: object) => `e30.${btoa(JSON.stringify(claims))}.signature`;
const secrets = {
  password: 'open-sesame',
  loginCode: '482910',
  withdrawalCode: '739105',
  pin: '4711',
  mfaToken: toToken({ verifyMFA: { format: 'Sms' } }),
  withdrawalToken: toToken({ verifyMFA: { format: 'Email' } }),
  userToken: toToken({ userId: 'ada' }),
  accountNumber: '3PB88123',
};
const account = makeAccount({ accountNumber: secrets.accountNumber });

const refuse = (code: string, more = {}) => ({ errors: [{ message: 'No', extensions: { code, ...more } }] });

test('no token, code or account number is sent to the error reporter or to analytics', async () => {
  const store = createCoreStore();
  eventBus.register('user/load', () => () => undefined);
  eventBus.register('account/current/load', () => () => undefined);
  const calls = answer({
    Login: { data: { login: { __typename: 'TokenResponse', token: secrets.mfaToken } } },
    VerifyLoginMFA: refuse('MFA_VERIFICATION_FAILED', { token: secrets.mfaToken }),
  });
  await store.dispatch(login.login('ada@example.com', secrets.password));
  await expect(store.dispatch(login.verifyLoginMFA(secrets.loginCode))).rejects.toThrow('No');

  answer({
    VerifyLoginMFA: { data: { verifyLoginMFA: { __typename: 'TokenResponse', token: secrets.userToken } } },
    'GET /user': { success: true, user: makeUser() },
    'GET /user/default-account': { account },
    'GET /user/v2/accounts': { success: true, accounts: [account] },
    // Logged, because `success` is missing.
    'GET /user/v2/banks': { banks: [{ accountNumber: secrets.accountNumber }] },
  });
  await store.dispatch(login.verifyLoginMFA(secrets.loginCode));
  expect(await getToken()).toBe(secrets.userToken);
  await store.dispatch(admin.fetchBanks());
  admin.getValidNewAccountTypes(store.getState());
  store.dispatch(updatePin(secrets.pin));

  const subscription = graphQLClient.subscribeMFARequired(({ mfaToken, confirm, cancel }) => {
    void confirm(mfaToken, secrets.withdrawalCode).catch(cancel);
  });
  const mfaCalls = answer({ ResendMFA: refuse('MFA_REQUIRED', { mfaToken: secrets.withdrawalToken }) });
  const failure: unknown = await graphQLClient
    .mutate({ mutation: ResendMfaDocument, variables: { token: secrets.withdrawalToken } })
    .catch((error: unknown) => error);
  subscription.unsubscribe();
  throwErrorSafe(failure);
  await new Promise((resolve) => setTimeout(resolve, 10));

  const reports = [...calls, ...mfaCalls].filter(({ call }) => call === 'POST /error');
  const sent = [
    ...Object.values(Sentry),
    ...Object.values(analyticsClient),
    ...Object.values(attribution),
    replay.event,
  ]
    .filter((call) => jest.isMockFunction(call))
    .flatMap((call) => (call as unknown as jest.Mock).mock.calls);
  const text = JSON.stringify(serializeErrors([sent, reports]));
  for (const trace of ['Cannot find success', 'get accounts list', 'Skipping error retry', 'login-success', '/error']) {
    expect(text).toContain(trace);
  }
  for (const secret of Object.values(secrets)) expect(text).not.toContain(secret);
});
