import type { Attribution, Replay } from './marketing.types';

// No vendor's package is linked into the app. It goes in here, behind the same few functions.

export const replay: Replay = { event: () => {}, identify: () => {} };

export const attribution: Attribution = {
  start: () => {},
  setCustomerUserId: async () => {},
  logEvent: async () => {},
};
