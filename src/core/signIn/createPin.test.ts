import { setUnlockPending } from '../session';
import { eventBus } from '../store/eventBus';
import { answer, createCoreStore, makeUser } from '../testing';
import { user } from '../user/user';
import { createPin } from './createPin';

jest.mock('../analytics/facade');
jest.mock('../socket/socket');

const start = () => {
  setUnlockPending(false);
  eventBus.register('pin/created', () => () => undefined);
  const store = createCoreStore();
  store.dispatch(user.setState('user', makeUser()));
  store.dispatch({ type: 'Navigation/NAVIGATE', routeName: 'AccountSecurity' });
  return store;
};

const settle = () => new Promise(setImmediate);

test('a PIN takes effect after it was typed twice and accepted by the service', async () => {
  const { dispatch, getState, route } = start();
  dispatch(createPin.gotoEditPin());
  dispatch(createPin.setPin('4711'));
  expect(route()).toBe('ConfirmPin');

  const calls = answer({ 'POST /user/pin': { success: false } });
  dispatch(createPin.setConfirmPin('4712'));
  expect([calls.length, route()]).toEqual([0, 'ConfirmPin']);
  dispatch(createPin.setConfirmPin('4711'));
  dispatch(createPin.setConfirmPin('4711'));
  await settle();
  expect([calls.length, route(), getState().user.user?.hasPin]).toEqual([1, 'ConfirmPin', false]);

  answer({ 'POST /user/pin': { success: true } });
  dispatch(createPin.setConfirmPin('4711'));
  await settle();
  expect([route(), getState().user.user?.hasPin]).toEqual(['AccountSecurity', true]);
  expect(JSON.stringify(getState().createPin)).not.toContain('4711');

  // A new PIN must be confirmed even if it is the same one.
  dispatch(createPin.gotoEditPin());
  dispatch(createPin.setPin('4711'));
  expect(route()).toBe('ConfirmPin');
});

test('an investor who leaves while the PIN is saved stays on the new page', async () => {
  const { dispatch, getState, route } = start();
  let reply!: (value: object) => void;
  answer({ 'POST /user/pin': new Promise((resolve) => (reply = resolve)) });
  dispatch(createPin.gotoEditPin());
  dispatch(createPin.setPin('4711'));
  dispatch(createPin.setConfirmPin('4711'));
  dispatch({ type: 'Navigation/NAVIGATE', routeName: 'Inbox' });
  reply({ success: true });
  await settle();
  expect([route(), getState().user.user?.hasPin]).toEqual(['Inbox', true]);
});

test('an investor with a PIN is not asked to create one', () => {
  const { dispatch, route } = start();
  dispatch(user.setState('user', makeUser({ hasPin: true })));
  dispatch(createPin.gotoCreatePin());
  expect(route()).toBe('Home');
});
