import {
  type DefaultRouterOptions,
  type NavigationAction,
  type NavigationState,
  type RouterFactory,
  StackRouter,
  TabRouter,
} from '@react-navigation/native';

import type { NavAction } from '../../core/navigation/types';
import { ownName } from './libraryState';

type Factory = RouterFactory<NavigationState, NavigationAction, DefaultRouterOptions>;

/** Router without decisions of its own: the library only takes over our state. */
const makePassive =
  (create: unknown, type: string): Factory =>
  (options) => {
    const router = (create as Factory)(options);
    return {
      ...router,
      type,
      getStateForAction: (state, action, more) =>
        action.type === 'RESET' ? router.getStateForAction(state, action, more) : null,
    };
  };

export const PassiveStackRouter = makePassive(StackRouter, 'stack');
export const PassiveTabRouter = makePassive(TabRouter, 'tab');
export const PassiveSwitchRouter = makePassive(TabRouter, 'switch');

type LibraryAction = { type: string; source?: string; payload?: { name?: string; count?: number } };

/** Converts a request from the library's views, such as a finished swipe or a pressed tab, into our action. */
export const toNavAction = ({ type, source, payload }: LibraryAction, activeKey: string): NavAction | undefined => {
  switch (type) {
    case 'POP':
    case 'GO_BACK': {
      const count = payload?.count ?? 1;
      return count > 1 ? { type: 'Navigation/POP', n: count } : { type: 'Navigation/BACK', key: source ?? activeKey };
    }
    case 'POP_TO_TOP':
      return { type: 'Navigation/POP_TO_TOP' };
    case 'NAVIGATE':
    case 'JUMP_TO':
      return payload?.name ? { type: 'Navigation/JUMP_TO', routeName: ownName(payload.name) } : undefined;
    default:
      return undefined;
  }
};
