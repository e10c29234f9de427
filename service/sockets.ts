/*
 * Pushes transfer updates to sockets and pings each one at a fixed interval. A new socket gets no
 * updates until its PONG brings a token that leads to an investor; `listeners` then links the two.
 * With `noServer`, the caller must hand over upgraded connections and emit 'connection'.
 */
import { type WebSocket, WebSocketServer } from 'ws';

import type { Backend } from './backend.ts';
import { asRecord, asText, parseRecord } from './body.ts';
import { executionOf, sellsCrypto } from './content/cryptoOrders.ts';
import type { Movement, World } from './world/types.ts';
import { summaryOf } from './world/wording.ts';

/** Crypto sales include the progress of each order. */
const withOrders = (world: World, movement: Movement) => {
  const summary = summaryOf(world, movement);
  if (!sellsCrypto(movement)) return summary;
  const executionDetails = executionOf(world, movement);
  const [first, ...others] = summary.updates;
  return { ...summary, updates: [{ ...first, strategyKey: movement.from, executionDetails }, ...others] };
};

/** Websocket with a heartbeat and transfer updates. The client's answer to a heartbeat names the investor. */
export const createSockets = (backend: Backend, heartbeat: number) => {
  const server = new WebSocketServer({ noServer: true });
  const listeners = new Map<WebSocket, string>();
  const send = (socket: WebSocket, type: string, data: object) => socket.send(JSON.stringify({ type, data }));

  backend.onMovement((movement, userId) => {
    const transferSummary = withOrders(backend.world, movement);
    for (const [socket, listener] of listeners) {
      if (listener === userId) send(socket, 'TRANSACTION_UPDATED', { transferSummary });
    }
  });

  server.on('connection', (socket) => {
    const ping = () => {
      if (!backend.controls.takeFault('PING')) send(socket, 'PING', {});
    };
    const timer = setInterval(ping, heartbeat);
    socket.on('close', () => {
      clearInterval(timer);
      listeners.delete(socket);
    });
    // An 'error' event without a listener would be thrown. `terminate` leads to 'close', which
    // stops the timer.
    socket.on('error', () => socket.terminate());
    socket.on('message', (frame: Buffer) => {
      const { type, data } = parseRecord(frame.toString());
      if (type !== 'PONG') return;
      const { token } = asRecord(data);
      const investor = backend.investorOf(asText(token).replace('Bearer ', ''));
      // Each PONG is judged anew, so a token that no longer leads to an investor ends the updates
      // but leaves the socket open.
      if (investor) listeners.set(socket, investor.userId);
      else listeners.delete(socket);
    });
    // The first ping goes out at once, so the client can name its investor before a whole interval
    // has passed.
    ping();
  });
  return server;
};
