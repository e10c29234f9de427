import { once } from 'node:events';
import type { AddressInfo } from 'node:net';

import { graphql } from 'graphql';

import { type Backend, createBackend } from './backend.ts';
import { createServiceSchema } from './schema.ts';
import { createService, type ServiceOptions } from './service.ts';

/** Starts a separate service on a free port, and returns it with its world and controls. */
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

/** Runs a query or mutation as an investor, without a server. Throws on errors. */
export const runQuery = async (source: string, signedInAs = 'ada@example.com', backend: Backend = createBackend()) => {
  const contextValue = backend.contextFor(backend.findInvestor(signedInAs));
  const { data, errors } = await graphql({ schema: createServiceSchema({ backend }), source, contextValue });
  if (errors) throw new AggregateError(errors, errors.map(({ message }) => message).join('\n'));
  return data as Record<string, any>;
};

type Call = { signedInAs?: string; body?: object; method?: string };

/** Sends a REST request. Default method: POST if there is a body. */
export const call = async (
  { url, tokenFor }: Pick<RunningService, 'url' | 'tokenFor'>,
  path: string,
  { signedInAs, body, method = body ? 'POST' : 'GET' }: Call = {},
) => {
  const authorization = signedInAs && `Bearer ${tokenFor(signedInAs)}`;
  const headers = { 'content-type': 'application/json', ...(authorization && { authorization }) };
  const reply = await fetch(url + path, { method, headers, body: body && JSON.stringify(body) });
  return (await reply.json()) as Record<string, any>;
};
