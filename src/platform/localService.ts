import Constants from 'expo-constants';

// A real phone finds the developer's machine where its code comes from.
const host = Constants.expoConfig?.hostUri?.split(':')[0] ?? 'localhost';

/** Where the local service answers during development. */
export const localService = {
  api: `http://${host}:3000`,
  webClient: `http://${host}:3003`,
};
