import type { TransferSummary } from '../accounts/records';
import { socketLogger } from '../reporting/loggers';
import { getToken } from '../storage/token';

interface ServerMessages {
  PING: object;
  TRANSACTION_UPDATED: { transferSummary: TransferSummary };
}

export type ServerMessageType = keyof ServerMessages;

export type ServerMessage<Type extends ServerMessageType = ServerMessageType> = {
  [Each in Type]: { type: Each; data: ServerMessages[Each] };
}[Type];

export const serverMessageTypes: ServerMessageType[] = ['PING', 'TRANSACTION_UPDATED'];
export const clientMessageTypes = ['PONG'] as const;

type ClientMessage = { type: (typeof clientMessageTypes)[number]; data: object };

export const parseMessage = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch (error) {
    socketLogger.error('Unable to parse websocket message: ', text, error);
    return undefined;
  }
};

export const validateMessage = (message: unknown): message is ServerMessage => {
  if (!message) {
    socketLogger.error('Invalid msg, must be json', message);
    return false;
  }
  const { type } = message as Partial<ServerMessage>;
  if (type && serverMessageTypes.includes(type)) return true;
  socketLogger.error('Invalid msg format', message);
  return false;
};

export const serializeMessage = (message: object) => {
  try {
    return JSON.stringify(message);
  } catch (error) {
    socketLogger.error('Unable to serialize websocket message: ', message, error);
    return null;
  }
};

/** Sends a message with the stored token, unless the socket has closed meanwhile. */
export const sendWsMessage = async ({ type, data }: ClientMessage, socket: WebSocket) => {
  const token = `Bearer ${(await getToken()) ?? ''}`;
  const text = serializeMessage({ type, data: { ...data, token } });
  if (text && socket.readyState === WebSocket.OPEN) socket.send(text);
};
