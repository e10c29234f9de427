import type { Attribution, Replay } from './marketing.types';

// No vendor packages are linked yet. Implement these functions to add one.

export const replay: Replay = { event: () => {}, identify: () => {} };

export const attribution: Attribution = {
  start: () => {},
  setCustomerUserId: async () => {},
  logEvent: async () => {},
};
