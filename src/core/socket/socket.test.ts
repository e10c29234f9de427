import { AppState } from 'react-native';

import { countChanges } from '../changes';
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
const receive = async (message: unknown, socket = made.at(-1)!) => {
  socket.onmessage({ data: typeof message === 'string' ? message : JSON.stringify(message) });
  await wait(0);
};

// `socket.ts` extends the global WebSocket at import time.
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

test('the socket stays open while the service sends pings, and answers each one', async () => {
  getSocket(jest.fn());
  for (let times = 0; times < 3; times++) {
    await wait(10);
    await receive({ type: 'PING', data: {} });
  }
  expect(made).toHaveLength(1);
  expect(made[0]!.sent).toEqual(Array(3).fill('{"type":"PONG","data":{"token":"Bearer ada"}}'));
});

test('after 15 s of silence the socket closes and reopens 5 s later; late events of the old one are ignored', async () => {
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

test('in the background the socket is not reopened', async () => {
  AppState.currentState = 'background';
  clearSocket();
  await wait(60);
  expect(made).toHaveLength(1);
  getSocket(dispatch);
  expect(made).toHaveLength(2);
});

test('a transfer update reaches the account and the receipt; unknown messages are dropped', async () => {
  setSuccessSummary.fill((summary) => ({ type: 'receipt', summary }) as never);
  for (const message of ['null', 'no json', { type: 'PONG' }, { type: 'toString' }, { type: 'TRANSACTION_UPDATED' }]) {
    await receive(message);
  }
  expect(dispatch).not.toHaveBeenCalled();
  const transferSummary = { id: 't1' };
  const before = countChanges();
  await receive({ type: 'TRANSACTION_UPDATED', data: { transferSummary } });
  expect(dispatch.mock.calls).toEqual([[expect.any(Function)], [{ type: 'receipt', summary: transferSummary }]]);
  expect(made[0]!.isClosed).toBe(false);
  // The refresh then ignores responses to earlier requests.
  expect(countChanges()).toBe(before + 1);
  // Several updates at once, as after market close, refresh the balances once.
  await receive({ type: 'TRANSACTION_UPDATED', data: { transferSummary: { id: 't2' } } });
  dispatch.mockClear();
  refreshUserAndAccount.fill(() => 'refresh' as never);
  await wait(1);
  expect(dispatch.mock.calls).toEqual([['refresh']]);
});

test('updates for the previous investor do not reach the next one', async () => {
  setSuccessSummary.fill((summary) => ({ type: 'receipt', summary }) as never);
  const news = { type: 'TRANSACTION_UPDATED', data: { transferSummary: { id: 't1' } } };
  startSession();
  await receive(news);
  expect(dispatch).not.toHaveBeenCalled();
  await receive({ type: 'PING', data: {} });
  await receive(news);
  expect(dispatch).toHaveBeenCalledTimes(2);
});
