import { once } from 'node:events';
import type { AddressInfo } from 'node:net';

import { createBackend } from './backend.ts';
import { createService, type ServiceOptions } from './service.ts';

/** A service of one's own on a free port, with its world and controls at hand. */
export const startService = async (options: Omit<ServiceOptions, 'metro'> = {}) => {
  const backend = options.backend ?? createBackend();
  const server = createService({ ...options, backend }).listen(0);
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  return {
    ...backend,
    backend,
    port,
    url: `http://localhost:${port}`,
    stop: async () => {
      backend.controls.release();
      server.closeAllConnections();
      server.close();
      await once(server, 'close');
    },
  };
};

export type RunningService = Awaited<ReturnType<typeof startService>>;
