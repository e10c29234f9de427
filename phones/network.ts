/** Request from the app. */
export interface Request {
  method: string;
  url: string;
  headers: Record<string, string>;
  body?: Uint8Array;
}

export interface Answer {
  status: number;
  headers: [name: string, value: string][];
  url: string;
  body: Uint8Array;
}

/** Redirects the app's requests to the test's own service. */
export const createNetwork = (serviceUrl: string, sendSocketEvent: (event: string, details: object) => unknown) => {
  const sockets = new Map<number, WebSocket>();
  const find = (url: string) =>
    url.replace(/^(http|ws):\/\/localhost:3000/, (_, protocol) => serviceUrl.replace('http', protocol));
  let isOnline = true;
  let openRequests = 0;
  const calls = {
    request: async ({ method, url, headers, body }: Request): Promise<Answer> => {
      if (!isOnline) throw new Error('No connection');
      const sent = method === 'GET' || method === 'HEAD' ? undefined : (body as BodyInit);
      openRequests += 1;
      try {
        const reply = await fetch(find(url), { method, headers, body: sent });
        return {
          status: reply.status,
          headers: [...reply.headers],
          url,
          body: new Uint8Array(await reply.arrayBuffer()),
        };
      } finally {
        openRequests -= 1;
      }
    },
    openSocket: (id: number, url: string, protocols: string[]) => {
      const socket = new WebSocket(find(url), protocols);
      sockets.set(id, socket);
      socket.onopen = () => sendSocketEvent('Open', { id, protocol: socket.protocol });
      socket.onmessage = ({ data }) => sendSocketEvent('Message', { id, type: 'text', data });
      socket.onclose = ({ code, reason }) => sendSocketEvent('Closed', { id, code, reason });
      socket.onerror = () => sendSocketEvent('Failed', { id, message: 'failed' });
    },
    sendToSocket: (id: number, text: string) => sockets.get(id)?.send(text),
    closeSocket: (id: number) => sockets.get(id)?.close(),
  };
  return {
    calls,
    isQuiet: () => openRequests === 0,
    connect: (isConnected: boolean) => {
      isOnline = isConnected;
    },
    end: () => {
      for (const socket of sockets.values()) {
        Object.assign(socket, { onopen: null, onmessage: null, onclose: null, onerror: null });
        socket.close();
      }
    },
  };
};
