import { isUnlockPending } from '../session';
import { lockScreens, loginScreens } from './routeLists';
import type { NavAction } from './types';

const open = new Set([...lockScreens, '__Login', ...loginScreens]);

/** Whether a route may be seen by someone who has not unlocked the app. */
export const isOpenWhileLocked = (routeName: string | null) => routeName !== null && open.has(routeName);

/** While an unlock is pending nothing leads past it: the navigators drop what this refuses. */
export const mayNavigate = (action: NavAction) => {
  if (!isUnlockPending() || action.type === 'Navigation/SET_PARAMS') return true;
  if (action.type === 'Navigation/RESET') return action.actions.every((start) => isOpenWhileLocked(start.routeName));
  return 'routeName' in action && isOpenWhileLocked(action.routeName);
};
