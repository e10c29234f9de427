import { SUPPORT_URL } from '../../core/links';
import { getCRM } from '../../core/ports';
import * as design from '../../design/ports';
import type { Area } from '../../navigation/area';
import { openLink } from '../../navigation/openLink';
import * as home from '../Home/ports';
import { notBuiltLoad } from '../notBuilt';
import { openChat, openNewChat } from './shared/chat';

export const support: Area = {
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
