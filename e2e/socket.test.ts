import type { WebSocket } from 'playwright-core';

import { inApp } from './browser';

const sockets: WebSocket[] = [];
const pongs: string[] = [];

test(
  'the connection answers heartbeats, closes after 15 seconds of silence and reconnects 5 seconds later',
  inApp(
    async (page, service) => {
      const until = async (holds: () => boolean) => {
        while (!holds()) await page.waitForTimeout(20);
      };
      await until(() => pongs.length > 0);
      expect(JSON.parse(pongs[0]!)).toEqual({ type: 'PONG', data: { token: expect.stringMatching(/^Bearer e/) } });
      service.controls.setFault('PING', {});
      await page.clock.runFor(12_000);
      expect(sockets.map((socket) => socket.isClosed())).toEqual([false]);
      await page.clock.runFor(4_000);
      await until(() => sockets[0]!.isClosed());
      expect(sockets).toHaveLength(1);
      await page.clock.runFor(5_000);
      await until(() => sockets.length === 2);
    },
    {
      signedInAs: 'ada@example.com',
      prepare: (_, page) => {
        page.on('websocket', (socket) => {
          sockets.push(socket);
          socket.on('framesent', ({ payload }) => pongs.push(String(payload)));
        });
      },
    },
  ),
);
