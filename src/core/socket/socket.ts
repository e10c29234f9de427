import { AppState } from 'react-native';

import { updatePendingTransferSummary } from '../accounts/current';
import { noteChange } from '../changes';
import { config } from '../config/config';
import { refreshUserAndAccount, setSuccessSummary } from '../ports';
import { socketLogger } from '../reporting/loggers';
import { currentSession } from '../session';
import { logFailure } from '../store/logFailure';
import type { Dispatch } from '../store/types';
import { parseMessage, sendWsMessage, type ServerMessage, type ServerMessageType, validateMessage } from './messages';

const LONGEST_SILENCE = 15_000;
const RECONNECT_AFTER = 5_000;
/** At market close many transfers are settled at once, each with its own message. */
const BATCH_DELAY = 500;

let current: VelorSocket | undefined;
let heartbeatTimer: ReturnType<typeof setTimeout> | undefined;

/** The one WebSocket connection for the service's updates. */
export class VelorSocket extends WebSocket {
  readonly dispatch: Dispatch;
  /** Session of the last token sent to the service: its messages are for that investor. */
  session = currentSession();

  constructor(url: string, dispatch: Dispatch) {
    super(url);
    this.dispatch = dispatch;
    // Ignores events of a replaced socket: they must not affect its successor.
    const whileHeld =
      <Event>(handle: (event: Event) => void) =>
      (event: Event) => {
        if (current === this) handle(event);
      };
    this.onopen = whileHeld(() => {
      socketLogger.log('############ SOCKET OPEN ############');
      heartbeat(this);
    });
    this.onmessage = whileHeld(({ data }: { data: unknown }) => void receive(String(data), this));
    this.onerror = whileHeld((event) => {
      socketLogger.log('############ SOCKET ERROR ############', event);
      clearSocket();
    });
    this.onclose = whileHeld((event) => {
      socketLogger.log('############ SOCKET CLOSING ############', event);
      clearSocket();
    });
  }
}

/** Returns the connection; opens one if necessary. */
export const getSocket = (dispatch: Dispatch): VelorSocket | undefined => {
  socketLogger.log('############ GETTING SOCKET ############');
  if (!config.socketUrl) {
    socketLogger.error('Socket URL is not configured. We will not attempt to open a web socket connection.');
    return undefined;
  }
  current ??= new VelorSocket(config.socketUrl, dispatch);
  return current;
};

/** Closes the connection. While the app is active, a new one follows. */
export const clearSocket = () => {
  socketLogger.log('############ CLEARING SOCKET ############');
  clearTimeout(heartbeatTimer);
  if (!current) return;
  const { dispatch } = current;
  const old = current;
  current = undefined;
  old.close();
  if (AppState.currentState !== 'active') return;
  setTimeout(() => {
    socketLogger.log('############ RECONNECTING SOCKET ############');
    getSocket(dispatch);
  }, RECONNECT_AFTER);
};

/** Restarts the silence timer, which closes a silent connection. */
export const heartbeat = (socket?: VelorSocket) => {
  if (!socket) return;
  clearTimeout(heartbeatTimer);
  heartbeatTimer = setTimeout(clearSocket, LONGEST_SILENCE);
};

const handlePingMessage = async (_: ServerMessage<'PING'>, socket: VelorSocket) => {
  socketLogger.log('############ GOT PING ############');
  const session = currentSession();
  await sendWsMessage({ type: 'PONG', data: {} }, socket);
  socket.session = session;
  if (socket === current) heartbeat(socket);
};

let refreshTimer: ReturnType<typeof setTimeout> | undefined;

/** One refresh for all messages that arrive together. */
const refreshSoon = ({ dispatch, session }: VelorSocket) => {
  clearTimeout(refreshTimer);
  refreshTimer = setTimeout(() => {
    if (session === currentSession()) void logFailure(dispatch(refreshUserAndAccount()));
  }, BATCH_DELAY);
};

const handleTransactionUpdatedMessage = (
  { data: { transferSummary } }: ServerMessage<'TRANSACTION_UPDATED'>,
  socket: VelorSocket,
) => {
  const { dispatch, session } = socket;
  socketLogger.log('############ GOT TRANSACTION_UPDATED ############');
  if (session !== currentSession()) return;
  noteChange();
  dispatch(updatePendingTransferSummary(transferSummary));
  dispatch(setSuccessSummary(transferSummary));
  refreshSoon(socket);
};

export const messageRouter: {
  [Type in ServerMessageType]: (message: ServerMessage<Type>, socket: VelorSocket) => void | Promise<void>;
} = {
  PING: handlePingMessage,
  TRANSACTION_UPDATED: handleTransactionUpdatedMessage,
};

const receive = async (text: string, socket: VelorSocket) => {
  socketLogger.log('############ GOT MESSAGE ############');
  try {
    const message = parseMessage(text);
    if (!validateMessage(message)) return;
    const handle = messageRouter[message.type] as (message: ServerMessage, socket: VelorSocket) => unknown;
    await handle(message, socket);
  } catch (error) {
    socketLogger.error('There was error receiving websocket message', error);
  }
};
