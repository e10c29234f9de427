/** Where the local service answers during development. */
export const localService = {
  api: 'http://localhost:3000',
  webClient: 'http://localhost:3003',
};
