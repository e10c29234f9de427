// The local service also serves the browser app, on whatever port it was given.
const { origin, hostname } = globalThis.location ?? new URL('http://localhost:3000');

export const localService = {
  api: origin,
  webClient: `http://${hostname}:3003`,
};
