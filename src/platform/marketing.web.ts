import type { Attribution, Replay } from './marketing.types';
import { tellStandIn } from './standIn';

export const replay: Replay = {
  event: (name, properties) => tellStandIn('replay', 'event', { name, properties }),
  identify: (userId, user) => tellStandIn('replay', 'identify', { userId, user }),
};

export const attribution: Attribution = {
  start: ({ appId }) => tellStandIn('attribution', 'start', { appId }),
  setCustomerUserId: async (userId) => tellStandIn('attribution', 'setCustomerUserId', { userId }),
  logEvent: async (name, values) => tellStandIn('attribution', 'logEvent', { name, values }),
};
