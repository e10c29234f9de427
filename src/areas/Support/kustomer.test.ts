import { waitFor } from '@testing-library/react-native';

import { answer, createCoreStore } from '../../core/testing';
import { showAlert } from '../../platform/alert';
import { supportChat, supportChatWindow } from '../../platform/supportChat';
import { Kustomer } from './kustomer';
import { openChatWindow, openNewChat } from './shared/chat';

jest.mock('../../platform/alert', () => ({ showAlert: jest.fn() }));

const TOKEN = 'GET /user/v2/kustomer-chat';

const shownToken = async () => {
  const opening = supportChat.openChat();
  const address = new URL(supportChatWindow.getAddress()!);
  supportChatWindow.setReady();
  await opening;
  supportChat.close();
  return new URLSearchParams(address.hash.slice(1)).get('token');
};

test('a chat log-in that is overtaken by a log-out is dropped', async () => {
  const { dispatch } = createCoreStore();
  const kustomer = new Kustomer();
  answer({ [TOKEN]: { success: true, token: 'ada' } });
  await dispatch(kustomer.authenticate());
  expect(await shownToken()).toBe('ada');

  const { promise, resolve: reply } = Promise.withResolvers<object>();
  answer({ [TOKEN]: promise });
  const late = dispatch(kustomer.authenticate());
  await kustomer.logout();
  reply({ success: true, token: 'ada' });
  await late;
  expect(await shownToken()).toBeNull();

  const logIn = jest.spyOn(supportChat, 'logIn');
  let finish = () => {};
  logIn.mockImplementationOnce(() => new Promise((resolve) => (finish = resolve)));
  const logOut = jest.spyOn(supportChat, 'logOut');
  answer({ [TOKEN]: { success: true, token: 'ben' } });
  const running = dispatch(kustomer.authenticate());
  await waitFor(() => expect(logIn).toHaveBeenCalled());
  const leaving = kustomer.logout();
  await Promise.resolve();
  expect(logOut).not.toHaveBeenCalled();
  finish();
  await Promise.all([running, leaving]);
  expect(logOut).toHaveBeenCalledTimes(1);
});

test('a refused reply never logs in, and a chat that does not respond in time fails to open', async () => {
  jest.useFakeTimers();
  const { dispatch, getState } = createCoreStore();
  const kustomer = new Kustomer();
  const logIn = jest.spyOn(supportChat, 'logIn').mockClear();
  answer({ [TOKEN]: { success: false, token: 'ada' } });
  await dispatch(kustomer.authenticate());
  expect(logIn).not.toHaveBeenCalled();

  const opening = dispatch(kustomer.openChatWindow());
  expect(getState().appState).toMatchObject({ isInAppBrowserOpen: true, safeBackground: true });
  jest.advanceTimersByTime(10_000);
  await expect(opening).rejects.toThrow('The chat did not answer');
  expect(supportChatWindow.getAddress()).toBeUndefined();
  jest.useRealTimers();
});

test('a chat that can’t be opened shows an alert with the support email, and rethrows its error', async () => {
  const { dispatch } = createCoreStore();
  for (const [name, open] of [
    ['openChat', openChatWindow],
    ['openNewChat', openNewChat],
  ] as const) {
    jest.spyOn(supportChat, name).mockRejectedValueOnce(new Error('raw'));
    await expect(dispatch(open())).rejects.toThrow('raw');
    expect(showAlert).toHaveBeenLastCalledWith('Error', expect.stringMatching(/connecting you.* email \S+@/));
  }
  expect(showAlert).toHaveBeenCalledTimes(2);
});

test('only attributes whose names end with a type are kept', () => {
  const attributes = { createdAt: 1, nameStr: 'Ada', name: 'Ada', ageNUM: 3 };
  expect(new Kustomer().filterCustomAttributes(attributes)).toEqual({ createdAt: 1, nameStr: 'Ada' });
});
