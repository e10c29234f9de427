// The local service also serves the browser app, whatever its port.
const { origin, hostname } = globalThis.location ?? new URL('http://localhost:3000');

export const localService = {
  api: origin,
  webClient: `http://${hostname}:3003`,
};
