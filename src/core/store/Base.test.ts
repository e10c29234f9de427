import { showAlert } from '../../platform/alert';
import { strategyReport as slice } from '../accounts/strategyReport';
import { generalLogger } from '../reporting/loggers';
import { GET } from '../rest/client';
import { attachUserSafeMessage } from '../rest/userSafeMessage';
import { SessionEnded, startSession } from '../session';
import { resetApp } from './appReset';
import { createStore } from './createStore';

jest.mock('../rest/client');
jest.mock('../../platform/alert');

const nav = { key: 'root', index: 0, routes: [] };

type Answer = { resolve: (reply: object | null) => void; reject: (error: unknown) => void };
let answers: Answer[];

beforeEach(() => {
  answers = [];
  jest.mocked(GET).mockReset();
  jest
    .mocked(GET)
    .mockImplementation(
      () => new Promise((resolve, reject) => answers.push({ resolve: resolve as Answer['resolve'], reject })),
    );
});

const start = () => {
  const store = createStore({ nav: (state = nav) => state, strategyReport: slice.reducer });
  const call = () => store.dispatch(slice.GET('/report', { page: 1 }));
  return { ...store, call, status: () => slice.getRequest(store.getState(), 'index') };
};

const NETWORK = 'There was an error processing your request. Please check your network connection and try again';

test.each([
  ['success', { success: true }, ''],
  ['a refusal', { success: false, errorMsg: 'No such report' }, 'No such report'],
  ['a refusal without a message', { success: false }, ''],
  ['no reply', null, ''],
])('after %s the response reaches the caller and the status holds its message', async (_, reply, errorMsg) => {
  const { call, status } = start();
  const result = call();
  expect(status()).toEqual({ inFlight: true, errorMsg: '' });
  answers[0]!.resolve(reply);
  expect(await result).toBe(reply);
  expect(status()).toEqual({ inFlight: false, errorMsg });
});

test('a lost connection is set in the status and rejects the call', async () => {
  const { call, status } = start();
  const result = call();
  answers[0]!.reject(new TypeError('Network request failed'));
  await expect(result).rejects.toThrow('Network request failed');
  expect(status()).toEqual({ inFlight: false, errorMsg: NETWORK });
});

test('a key is in flight until the last of its overlapping calls has ended', async () => {
  const { call, status } = start();
  const calls = [call(), call()];
  answers[1]!.resolve({ success: true });
  await calls[1];
  expect(status().inFlight).toBe(true);
  answers[0]!.reject(new Error('lost'));
  await calls[0]!.catch(() => {});
  expect(status()).toEqual({ inFlight: false, errorMsg: NETWORK });
});

test('a call from before an app reset does not change the status of later calls', async () => {
  const { call, status, dispatch } = start();
  const [before] = [call(), dispatch(resetApp())];
  const after = call();
  answers[0]!.resolve({ success: false, errorMsg: 'old' });
  await before;
  expect(status()).toEqual({ inFlight: true, errorMsg: '' });
  answers[1]!.resolve({ success: true });
  await after;
  expect(status()).toEqual({ inFlight: false, errorMsg: '' });
});

test.each([
  ['reply', (answer: Answer) => answer.resolve({ success: false, errorMsg: 'of somebody else' })],
  ['failure', (answer: Answer) => answer.reject(new Error('of somebody else'))],
])('a %s for an ended session is not shown', async (_, end) => {
  const { call, status } = start();
  const result = call();
  startSession();
  end(answers[0]!);
  const failure = await result.catch((error: unknown) => error);
  expect(failure).toBeInstanceOf(SessionEnded);
  expect(status()).toEqual({ inFlight: false, errorMsg: '' });
  expect(slice.alertCatcher('Error', 'Sorry')(failure)).toBe(false);
  expect(showAlert).not.toHaveBeenCalled();
});

test('calls use the selected account, which overrides one in the parameters', () => {
  const { call, dispatch } = start();
  void call();
  expect(GET).toHaveBeenLastCalledWith('/report?page=1');
  dispatch(slice.selectAccountId('A 1'));
  void dispatch(slice.GET('/report', { accountId: 'other' }));
  expect(GET).toHaveBeenLastCalledWith('/report?accountId=A+1');
});

test.each([
  ['the user-safe message', attachUserSafeMessage(new Error('raw'), 'Something went wrong'), 'Something went wrong'],
  ["an error's own message", new Error('Not enough cash'), 'Not enough cash'],
  ['the fallback when the failure is no Error', 'raw', 'Sorry'],
  ['one plain sentence when there was no response', new TypeError('Failed to fetch'), NETWORK],
])('an alert shows %s, and the original error is logged', (_, failure, message) => {
  const note = jest.spyOn(generalLogger, 'warn');
  slice.alertCatcher('Error', 'Sorry')(failure);
  expect(showAlert).toHaveBeenLastCalledWith('Error', message);
  expect(note).toHaveBeenLastCalledWith('A press failed', failure);
});
