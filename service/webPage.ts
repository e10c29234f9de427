import type { Context } from './context.ts';

/** Address of a web client page, under the host name of the request. */
export const webPageOf = ({ header }: Context, path: string) => {
  const { hostname } = new URL(`http://${header('host') ?? 'localhost'}`);
  return `http://${hostname}:${process.env.WEB_CLIENT_PORT ?? 3003}${path}`;
};
