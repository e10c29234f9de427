/*
 * Runs the facade against a real store and fake services, and checks what each service receives.
 * `createStoreAt` sets the route and the user, and the services are shared mocks, which is why
 * their calls are cleared after each test. The log-in tests also supply the chat themselves, to
 * control when it finishes loading.
 */
import * as cookies from '../../platform/cookies';
import { getCRM, getFlowTypeForAnalytics } from '../ports';
import { analyticsLogger } from '../reporting/loggers';
import { SessionEnded, startSession } from '../session';
import { identify, screen, trackEvent } from './facade';
import { trackOnDepositCreated } from './milestones';
import { ada, createStoreAt } from './testing';
import { analyticsClient, attribution, replay } from './testServices';

/**
 * `contentId` is not on the list of allowed route parameters, so its value must arrive as the
 * marker while the other two pass unchanged.
 */
const route = { routeName: 'Strategy', params: { strategyKey: 'flagship', accountId: 'a1', contentId: 'c1' } };
const currentScreenParams = { strategyKey: 'flagship', accountId: 'a1', contentId: '***sanitized***' };

beforeEach(() => {
  getFlowTypeForAnalytics.fill(() => undefined);
  jest.spyOn(cookies, 'getServiceCookie').mockResolvedValue('visitor');
});
afterEach(() => {
  // Clearing empties the recorded calls of the shared services; restoring undoes the spies on the
  // cookies and the logger.
  jest.clearAllMocks();
  jest.restoreAllMocks();
});

test('an event adds user and screen to the caller’s properties without changing the caller’s object', async () => {
  // Writing to a frozen object throws in a module, so a change would show. The caller's `userId`
  // also has to give way to the user's own.
  const given = Object.freeze({ button: 'Deposit', userId: 'mine' });
  await createStoreAt(route).dispatch(trackEvent('press', given));
  const event = {
    button: 'Deposit',
    userId: 'u1',
    email: ada.email,
    userState: 'client',
    currentScreen: 'Strategy',
    currentScreenParams,
    velorUserKey: 'u1',
  };
  expect(analyticsClient.track.mock.calls).toEqual([['press', event]]);
  expect(replay.event.mock.calls).toEqual([['press', event]]);
});

test('a visitor is identified by the service’s anonymous key; without one, nothing is sent and nothing fails', async () => {
  const { dispatch } = createStoreAt(route, null);
  await dispatch(trackEvent('press'));
  expect(analyticsClient.track.mock.lastCall?.[1]).toMatchObject({
    userId: '',
    userState: 'unregistered',
    velorUserKey: 'visitor',
  });

  const log = jest.spyOn(analyticsLogger, 'debug');
  // With neither a user id nor a cookie there is no key. Each of the two calls below then ends in
  // its own catch block, which logs once.
  jest.spyOn(cookies, 'getServiceCookie').mockResolvedValue(undefined);
  await dispatch(trackEvent('press'));
  await dispatch(screen('Strategy'));
  expect(log).toHaveBeenCalledTimes(2);
  // The one call is the earlier event, sent while the cookie still existed.
  expect(analyticsClient.track).toHaveBeenCalledTimes(1);
  expect(analyticsClient.screen).not.toHaveBeenCalled();
});

// One row for each step of the fallback: the caller's id, then the route's when the caller's is
// empty, then the general account when the route has no parameters.
test.each([
  ['the caller’s', route, { accountId: 'mine' }, 'mine'],
  ['the route’s', route, { accountId: '' }, 'a1'],
  ['the selected', { routeName: 'Home' }, {}, 'general'],
])('a screen view reports %s account', async (_, at, properties, accountId) => {
  await createStoreAt(at).dispatch(screen('Strategy', properties));
  expect(analyticsClient.screen).toHaveBeenCalledWith('Strategy', expect.objectContaining({ accountId }));
  expect(replay.event).toHaveBeenCalledWith('viewed-screen-Strategy', expect.objectContaining({ accountId }));
});

test('only a first deposit is sent to the attribution service, without the e-mail address', async () => {
  const { dispatch } = createStoreAt();
  await dispatch(trackOnDepositCreated(false, { amount: 100 }));
  expect(attribution.logEvent).not.toHaveBeenCalled();
  await dispatch(trackOnDepositCreated(true, { amount: 100 }));
  expect(attribution.logEvent.mock.calls).toEqual([
    ['user-funded', expect.objectContaining({ af_revenue: 100, userId: 'u1', accountType: '' })],
  ]);
  expect(JSON.stringify(attribution.logEvent.mock.calls)).not.toContain(ada.email);
  // The first entry comes from the deposit that was not a first one. The first deposit adds the
  // other two, in this order.
  expect(analyticsClient.track.mock.calls.map(([name]) => name)).toEqual([
    'deposit-created',
    'user-funded',
    'deposit-created',
  ]);
});

const authenticate = jest.fn(async () => {});
const chat = {
  authenticate: () => authenticate,
  logout: async () => {},
  openChatWindow: () => async () => {},
  updateUserAttributes: () => async () => {},
};

test('an investor who logs out before the chat has loaded is not logged in there', async () => {
  // A placeholder until `getCRM` is called, when the promise hands over its `resolve`.
  let load = (_crm: typeof chat) => {};
  getCRM.fill(() => new Promise((resolve) => (load = resolve)));
  // Not awaited: `identify` runs up to the point where it waits for the chat, and the test goes on
  // from there.
  const identified = createStoreAt().dispatch(identify('u1'));
  // The new session has to start before the chat loads, as that is what makes the waiting
  // `identify` reject.
  startSession();
  load(chat);
  await expect(identified).rejects.toThrow(SessionEnded);
  expect(authenticate).not.toHaveBeenCalled();
  // The analytics client comes after the chat in `identify`, so the ended session keeps it from
  // being called too.
  expect(analyticsClient.identify).not.toHaveBeenCalled();
});

test('a log-in is sent to every service', async () => {
  getCRM.fill(async () => chat);
  await createStoreAt().dispatch(identify('u1'));
  expect(replay.identify).toHaveBeenCalledWith('u1', { displayName: 'Ada Lind', email: ada.email });
  expect(attribution.setCustomerUserId).toHaveBeenCalledWith('u1');
  expect(authenticate).toHaveBeenCalled();
  expect(analyticsClient.identify).toHaveBeenCalledWith('u1', expect.objectContaining({ velorUserKey: 'u1' }));
});
