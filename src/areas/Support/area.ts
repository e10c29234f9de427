import { getCRM } from '../../core/ports';
import * as design from '../../design/ports';
import type { Area } from '../area';
import { notBuiltLoad } from '../notBuilt';
import { openChat, openNewChat } from './shared/chat';

export const support: Area = {
  name: 'Support',
  customActions: {
    OPEN_CRM_CHAT: { run: (params) => (params?.startNewChat === true ? openNewChat() : openChat()) },
  },
  fillPorts: () => {
    getCRM.fill(async () => ({
      authenticate: notBuiltLoad,
      logout: async () => {},
      updateUserAttributes: notBuiltLoad,
    }));
    design.openChat.fill(openChat);
  },
};
