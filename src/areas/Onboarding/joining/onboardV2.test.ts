import { type Backend, createBackend } from '../../../../service/backend';
import { openAccount } from '../../../../service/world/openAccount';
import { admin } from '../../../core/accounts/admin';
import { graphQLClient } from '../../../core/graphql/client';
import { connectOwnClient } from '../../../core/graphql/testing';
import { gotoByName } from '../../../core/navigation/commands';
import { eventBus } from '../../../core/store/eventBus';
import { answer, createCoreStore, makeAccount, makeUser } from '../../../core/testing';
import { setUserState } from '../../../core/user/userState';
import { AccountsDocument } from '../../../graphql/generated/operations';
import { showAlert } from '../../../platform/alert';
import { reducer as openAccountReducer } from '../opening/openAccountState';
import { onboardV2 } from './onboardV2';
import { changeChapter, reducer } from './onboardV2State';
import type { ChapterParams } from './steps';

jest.mock('../../../platform/alert');
jest.mock('../../../platform/errorReporter');
jest.mock('../../Settings/shared/pushPermission', () => ({ shouldNavigateToPushNotifications: async () => false }));

let backend: Backend;
beforeEach(async () => {
  jest.mocked(showAlert).mockClear();
  backend = createBackend();
  await connectOwnClient({ backend, signedInAs: 'nia@example.com' });
});

const nia = () => backend.findInvestor('nia@example.com')!;

const start = (answers: Parameters<typeof answer>[0] = {}) => {
  answer(answers);
  const store = createCoreStore({ onboardV2: reducer, openAccount: openAccountReducer });
  const onboardingInfo = { phone: '5552223344', birthday: '11/08/1998' };
  const user = makeUser({ email: 'nia@example.com', state: 'open', isVerified: false, onboardingInfo });
  store.dispatch(setUserState('user', user));
  const params = () => store.getState().nav.routes[0]!.params as ChapterParams;
  return { ...store, params, isFetching: () => store.getState().onboardV2.isFetchingOnboardingState };
};

test('an open chapter keeps its answers, and an accepted one is replaced by an empty form', async () => {
  const { dispatch, route, params } = start();
  await dispatch(onboardV2.continue());
  expect(route()).toBe('OnboardingChapter');
  const { opening } = params();
  await dispatch(onboardV2.continue());
  expect(params().opening).toBe(opening);

  dispatch(changeChapter({ opening, submission: 'left' }));
  await dispatch(onboardV2.continue());
  expect(params().opening).not.toBe(opening);
});

test('only the last of several overlapping requests navigates, and only from the page that sent it', async () => {
  const { dispatch, route, isFetching } = start();
  backend.controls.setFault('onboardingState', { hold: true });
  const first = dispatch(onboardV2.continue());
  await new Promise((done) => setTimeout(done, 50));
  const second = dispatch(onboardV2.continue());
  backend.controls.setFault('onboardingState', {});
  backend.controls.release('onboardingState');
  await first;
  expect(isFetching()).toBe(true);
  await second;
  expect([route(), isFetching()]).toEqual(['OnboardingChapter', false]);

  dispatch(gotoByName('Home'));
  const late = dispatch(onboardV2.continue());
  dispatch(gotoByName('MoneyMovements/EnterAmount'));
  await late;
  expect(route()).toBe('MoneyMovements/EnterAmount');
});

test.each([
  ['to its first deposit', true, 'OnboardingInitialFunding'],
  ['home if the app has not loaded it yet', false, 'Home'],
])('a new account leads %s, even if a later load fails', async (_, isKnown, page) => {
  const { accountId } = openAccount(backend.world, nia(), 'individual', {});
  nia().state = 'open';
  const { dispatch, route, isFetching } = start();
  if (isKnown) dispatch(admin.setState('accounts', [makeAccount({ accountId })]));
  eventBus.register('account/created', () => async () => Promise.reject(new Error('No connection')));
  const home = graphQLClient.watchQuery({ query: AccountsDocument }).subscribe(() => {});
  await dispatch(onboardV2.continue());
  await new Promise((done) => setTimeout(done, 50));
  home.unsubscribe();
  expect(backend.controls.callsOf('Accounts')).toHaveLength(isKnown ? 1 : 2);
  expect([route(), isFetching()]).toEqual([page, false]);
  expect(showAlert).not.toHaveBeenCalled();
});

test('a failure shows an alert and does not navigate', async () => {
  const { dispatch, route, isFetching } = start();
  backend.controls.setFault('onboardingState', { errors: [{ message: 'No', code: 'REFUSED' }] });
  await dispatch(onboardV2.continue());
  expect([route(), isFetching()]).toEqual(['Splash', false]);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test.each([
  ['nia@example.com', { success: true, message: 'Thanks' }, true, 'Verification Successful!'],
  ['Nia@Example.com', { success: true, message: 'Thanks' }, true, 'Verification Successful!'],
  ['nia@example.com', { success: false, message: 'Too late' }, false, 'Error verifying your email'],
  ['ben@example.com', { success: true, message: 'Thanks' }, false, 'Verification Successful!'],
])('the verification link for %s shows the outcome of %j', async (email, reply, isVerified, title) => {
  const { dispatch, getState } = start({ [`GET /user/${encodeURIComponent(email)}/verify`]: reply });
  await dispatch(onboardV2.verifyEmail(email, 'token'));
  expect(getState().user.user?.isVerified).toBe(isVerified);
  expect(showAlert).toHaveBeenCalledWith(title, reply.message);
  expect(getState().onboardV2.isVerifyingEmail).toBe(false);
});
