import { AppState } from 'react-native';

import { refreshUserAndAccount, setSuccessSummary } from '../ports';
import { startSession } from '../session';
import type { Dispatch } from '../store/types';

const made: FakeSocket[] = [];

class FakeSocket {
  static OPEN = 1;
  readyState = 1;
  sent: string[] = [];
  isClosed = false;
  onopen = () => {};
  onclose = () => {};
  onerror = () => {};
  onmessage = (_event: { data: string }) => {};

  constructor() {
    made.push(this);
  }
  send(text: string) {
    this.sent.push(text);
  }
  close() {
    this.isClosed = true;
  }
}

jest.mock('../storage/token', () => ({ getToken: async () => 'ada' }));

const dispatch = jest.fn() as jest.Mock & Dispatch;
const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
const tell = async (message: unknown, socket = made.at(-1)!) => {
  socket.onmessage({ data: typeof message === 'string' ? message : JSON.stringify(message) });
  await wait(0);
};

// The socket is built on what the platform has when it is loaded.
globalThis.WebSocket = FakeSocket as never;
const { clearSocket, getSocket } = require('./socket') as typeof import('./socket');

beforeEach(() => {
  jest.useFakeTimers();
  made.length = 0;
  dispatch.mockClear();
  AppState.currentState = 'active';
  getSocket(dispatch);
  made[0]!.onopen();
});
afterEach(() => {
  AppState.currentState = 'background';
  clearSocket();
  jest.useRealTimers();
});

test('it stays as long as the service asks, and answers each time who listens', async () => {
  getSocket(jest.fn());
  for (let times = 0; times < 3; times++) {
    await wait(10);
    await tell({ type: 'PING', data: {} });
  }
  expect(made).toHaveLength(1);
  expect(made[0]!.sent).toEqual(Array(3).fill('{"type":"PONG","data":{"token":"Bearer ada"}}'));
});

test('after 15 s of silence it is closed and 5 s later there is a new one, which late news of the old leave alone', async () => {
  await wait(14.9);
  expect(made[0]!.isClosed).toBe(false);
  await wait(0.1);
  expect(made[0]!.isClosed).toBe(true);
  await wait(4.9);
  expect(made).toHaveLength(1);
  await wait(0.1);
  expect(made).toHaveLength(2);
  made[0]!.onclose();
  expect(made[1]!.isClosed).toBe(false);
});

test('in the background it is given up for good', async () => {
  AppState.currentState = 'background';
  clearSocket();
  await wait(60);
  expect(made).toHaveLength(1);
  getSocket(dispatch);
  expect(made).toHaveLength(2);
});

test('news of a transfer reach the account and the receipt; what it does not know is dropped', async () => {
  setSuccessSummary.fill((summary) => ({ type: 'receipt', summary }) as never);
  for (const message of ['null', 'no json', { type: 'PONG' }, { type: 'toString' }, { type: 'TRANSACTION_UPDATED' }]) {
    await tell(message);
  }
  expect(dispatch).not.toHaveBeenCalled();
  const transferSummary = { id: 't1' };
  await tell({ type: 'TRANSACTION_UPDATED', data: { transferSummary } });
  expect(dispatch.mock.calls).toEqual([[expect.any(Function)], [{ type: 'receipt', summary: transferSummary }]]);
  expect(made[0]!.isClosed).toBe(false);
  // What a close of the market has settled comes together, and changes the balances.
  await tell({ type: 'TRANSACTION_UPDATED', data: { transferSummary: { id: 't2' } } });
  dispatch.mockClear();
  refreshUserAndAccount.fill(() => 'refresh' as never);
  await wait(1);
  expect(dispatch.mock.calls).toEqual([['refresh']]);
});

test('news for the investor before do not reach the next one', async () => {
  setSuccessSummary.fill((summary) => ({ type: 'receipt', summary }) as never);
  const news = { type: 'TRANSACTION_UPDATED', data: { transferSummary: { id: 't1' } } };
  startSession();
  await tell(news);
  expect(dispatch).not.toHaveBeenCalled();
  await tell({ type: 'PING', data: {} });
  await tell(news);
  expect(dispatch).toHaveBeenCalledTimes(2);
});
