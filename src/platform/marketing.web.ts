import type { Attribution, Replay } from './marketing.types';
import { reportToLocalService } from './reportToLocalService';

export const replay: Replay = {
  event: (name, properties) => reportToLocalService('replay', 'event', { name, properties }),
  identify: (userId, user) => reportToLocalService('replay', 'identify', { userId, user }),
};

export const attribution: Attribution = {
  start: ({ appId }) => reportToLocalService('attribution', 'start', { appId }),
  setCustomerUserId: async (userId) => reportToLocalService('attribution', 'setCustomerUserId', { userId }),
  logEvent: async (name, values) => reportToLocalService('attribution', 'logEvent', { name, values }),
};
