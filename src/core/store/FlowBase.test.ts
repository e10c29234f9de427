import { showAlert } from '../../platform/alert';
import { goto } from '../navigation/commands';
import type { PlainRouteName } from '../navigation/routes';
import { login as flow } from '../signIn/login';
import { createCoreStore } from '../testing';
import { eventBus } from './eventBus';

jest.mock('../../platform/alert');
jest.mock('../analytics/facade');
jest.mock('../socket/socket');

const startAt = (routeName: PlainRouteName) => {
  const store = createCoreStore();
  store.dispatch(goto(routeName));
  return store;
};

test('a flow moves on from the current screen, and stays where no step follows', () => {
  const { dispatch, route } = startAt('ForgotPassword');
  dispatch(flow.next());
  expect(route()).toBe('ResetPassword');
  dispatch(flow.next());
  expect(route()).toBe('ResetPassword');
});

test('a flow ends with its exit action, or else where it began', () => {
  const { dispatch, route } = startAt('Banks');
  dispatch(flow.setExitAction());
  dispatch(goto('Fees'));
  dispatch(flow.exit());
  expect(route()).toBe('Banks');
  dispatch(flow.setExitAction(goto('Home')));
  dispatch(flow.exit());
  expect(route()).toBe('Home');
});

test('a step that needs an account throws without one', () => {
  const { dispatch, getState } = createCoreStore();
  flow.accountGuard(getState());
  expect(showAlert).toHaveBeenCalledWith('Account Required', expect.any(String), undefined);
  dispatch(flow.selectAccountId('A1'));
  flow.accountGuard(getState());
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test('an event returns the result of its last registered handler, and undefined without one', async () => {
  const { dispatch } = createCoreStore();
  expect(dispatch(eventBus.trigger('account/created', 'A9'))).toBeUndefined();
  eventBus.register('account/created', () => () => 'first');
  eventBus.register('account/created', (accountId) => async () => `loaded ${accountId}`);
  expect(await dispatch(eventBus.trigger('account/created', 'A9'))).toBe('loaded A9');
});
