import type { Context } from './context.ts';

/** The address of a page of the web client, as whoever asks reaches it. */
export const webPageOf = ({ header }: Context, path: string) => {
  const { hostname } = new URL(`http://${header('host') ?? 'localhost'}`);
  return `http://${hostname}:${process.env.WEB_CLIENT_PORT ?? 3003}${path}`;
};
