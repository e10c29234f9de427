import type { StoreAction } from '../../../core/store/types';
import { notBuiltLoad, tellNotBuilt } from '../../notBuilt';

export const openChat: () => StoreAction = tellNotBuilt('The chat');
export const openNewChat = openChat;
export const closeChat = notBuiltLoad;
