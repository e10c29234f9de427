import { SUPPORT_URL } from '../../core/links';
import { getCRM } from '../../core/ports';
import type { StoreAction } from '../../core/store/types';
import * as design from '../../design/ports';
import type { Feature } from '../../navigation/feature';
import { openLink } from '../../navigation/openLink';
import * as home from '../../screens/Home/ports';
import { notBuiltLoad, tellNotBuilt } from './standIns';

export const openChat: () => StoreAction = tellNotBuilt('The chat');
export const openNewChat = openChat;
export const closeChat = notBuiltLoad;

export const support: Feature = {
  fillPorts: () => {
    getCRM.fill(async () => ({
      authenticate: notBuiltLoad,
      logout: async () => {},
      updateUserAttributes: notBuiltLoad,
    }));
    design.openChat.fill(openChat);
    home.openNewChat.fill(openNewChat);
    home.openHelpCenter.fill(() => openLink(SUPPORT_URL));
  },
};
