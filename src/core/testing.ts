import { accountAdmin } from './accounts/accountAdmin';
import { admin } from './accounts/admin';
import { UNKNOWN_ACCOUNT_FLAGS } from './accounts/constants';
import { DEFAULT_LIMITS, PLACEHOLDER_ACCOUNT_PERMISSIONS } from './accounts/constants';
import * as accounts from './accounts/currentState';
import type { AccountFlagsRecord, AccountRecord } from './accounts/records';
import * as appState from './appState/state';
import { mayNavigate } from './navigation/lock';
import type { NavAction, NavState, Params } from './navigation/types';
import * as ports from './ports';
import * as biometrics from './signIn/biometrics';
import { reducer as createPin } from './signIn/createPinState';
import { loginSlice } from './signIn/loginState';
import * as pin from './signIn/pin';
import { createStore, type Reducers } from './store/createStore';
import type { RecordAction } from './store/types';
import { user } from './user/user';
import type { UserRecord } from './user/userState';

const at = (routeName: string, params?: Params): NavState => ({
  key: 'root',
  index: 0,
  routes: [{ key: routeName, routeName, ...(params && { params }) }],
});

/** Minimal navigation: core only needs one route at a time. */
const nav = (state: NavState = at('Splash'), action: RecordAction): NavState => {
  const known = action as NavAction;
  const isMove = known.type === 'Navigation/NAVIGATE' || known.type === 'Navigation/REPLACE';
  return isMove && mayNavigate(known) ? at(known.routeName, known.params) : state;
};

const nothing = () => undefined;

/**
 * Store with core's slices, plus those of an area, for tests without screens. Ports do nothing until a test fills them.
 */
export const createCoreStore = (ofArea: Partial<Reducers> = {}) => {
  for (const port of Object.values(ports)) port.fill(() => nothing as never);
  ports.getRecurring.fill(() => []);
  ports.shouldForceOnboarding.fill(() => false);
  ports.getDeepLinkAction.fill(() => null);
  ports.getReferralCode.fill(async () => '');
  const store = createStore({
    nav,
    accountAdmin: accountAdmin.reducer,
    accounts: accounts.reducer,
    appState: appState.reducer,
    biometrics: biometrics.reducer,
    login: loginSlice.reducer,
    pin: pin.reducer,
    createPin,
    admin: admin.reducer,
    user: user.reducer,
    ...ofArea,
  });
  return { ...store, route: () => store.getState().nav.routes[0]!.routeName };
};

export const makeUser = (fields: Partial<UserRecord> = {}): UserRecord => ({
  userId: 'ada',
  state: 'client',
  hasPin: false,
  isVerified: true,
  settings: { biometricsEnabled: false, defaultAccount: { accountId: '', strategy: 'last' } },
  ...fields,
});

export const makeAccount = (
  fields: Partial<Omit<AccountRecord, 'flags'>> & { flags?: Partial<AccountFlagsRecord> } = {},
): AccountRecord => ({
  accountId: 'A1',
  accountType: 'individual',
  accountLabel: 'Individual',
  accountNumber: '000',
  active: true,
  isIra: false,
  cash: 0,
  cryptoAccess: { canAccess: true },
  canContinueOnboarding: false,
  permissions: PLACEHOLDER_ACCOUNT_PERMISSIONS,
  limits: DEFAULT_LIMITS,
  ...fields,
  flags: { ...UNKNOWN_ACCOUNT_FLAGS, isActive: true, ...fields.flags },
});

const noFlags = { data: { featureFlags: { flags: [] }, Config: { featureFlagExposureSampleRate: 0 } } };

type Answer = object | Error | Response | Promise<object>;

/**
 * Sets the service's responses by method and path, or by GraphQL operation name: a body, a promise of one, a whole
 * `Response`, or an error. Returns the calls made.
 */
export const answer = (answers: Record<string, Answer>) => {
  const calls: { call: string; body?: unknown }[] = [];
  const known: Record<string, Answer> = {
    featureFlags: noFlags,
    Connection: { data: { __typename: 'Query' } },
    ...answers,
  };
  globalThis.fetch = jest.fn(async (address: string, { method = 'GET', body, signal }: RequestInit = {}) => {
    const sent = typeof body === 'string' ? JSON.parse(body) : undefined;
    const call = sent?.operationName ?? `${method} ${new URL(address).pathname}`;
    calls.push({ call, ...(sent && { body: sent }) });
    const aborted = new Promise<never>((_, reject) => {
      signal?.addEventListener('abort', () => reject(new Error('Aborted')));
    });
    const reply = await Promise.race([known[call] ?? new TypeError('Network request failed'), aborted]);
    if (reply instanceof Error) throw reply;
    if (reply instanceof Response) return reply;
    return new Response(JSON.stringify(reply), { headers: { 'Content-Type': 'application/json' } });
  }) as typeof fetch;
  return calls;
};
