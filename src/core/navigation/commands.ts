import type { Thunk } from '../store/types';
import { getNavigator, isNewNavEnabled } from './standalone';
import type { NavAction, Params } from './types';

type GotoOptions = { push?: boolean; replace?: boolean; key?: string };

const send =
  (action: NavAction): Thunk =>
  (dispatch) => {
    if (isNewNavEnabled()) getNavigator()?.dispatch(action);
    else dispatch(action);
  };

export const goto = (routeName: string, params: Params = {}, { push, replace, key }: GotoOptions = {}) => {
  if (push) return send({ type: 'Navigation/PUSH', routeName, params });
  if (replace) return send({ type: 'Navigation/REPLACE', routeName, params });
  return send({ type: 'Navigation/NAVIGATE', routeName, params, ...(key && { key }) });
};

export const gotoTab = (routeName: string) => goto(routeName);

export const back = (options?: { immediate?: boolean; key?: string }) =>
  send({ type: 'Navigation/BACK', immediate: true, ...options });

export const pop = () => send({ type: 'Navigation/POP_TO_TOP' });

export const replace = (routeName: string) => send({ type: 'Navigation/REPLACE', routeName });

export const resetToHomeAction = () =>
  send({ type: 'Navigation/RESET', key: '__SignedIn', index: 0, actions: [{ routeName: '__Tabs' }] });
