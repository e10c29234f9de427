import { getCRM } from '../../core/ports';
import * as designPorts from '../../design/ports';
import { SupportChat } from '../../navigation/slots';
import type { Area } from '../area';
import { getKustomer } from './kustomer';
import { openChatWindow, openNewChat } from './shared/chat';
import { SupportChatHost } from './SupportChatHost';

export const support: Area = {
  name: 'Support',
  customActions: {
    OPEN_CRM_CHAT: { run: (params) => (params?.startNewChat === true ? openNewChat() : openChatWindow()) },
  },
  fillPorts: () => {
    getCRM.fill(async () => getKustomer());
    designPorts.openChat.fill(openChatWindow);
    SupportChat.fill(SupportChatHost);
  },
};
