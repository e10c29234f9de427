import type { NavAction, NavState } from '../../core/navigation/types';
import type { RecordAction } from '../../core/store/types';
import { navigate } from './navigate';
import { type Branch, childOf, hasParams, type Navigator, startOf } from './navigator';
import { anywhere, attempt, stepFor, without } from './steps';

export const isNavAction = (action: RecordAction): action is NavAction => action.type.startsWith('Navigation/');

/** Whether the named branch of a switch is visible, possibly behind a modal. */
const isShowing = (navigator: Navigator, branch: Branch, name: string): boolean => {
  for (let place = branch.index; place >= 0; place--) {
    const route = branch.routes[place];
    const child = route && childOf(navigator, route.routeName);
    if (child) {
      return (navigator.kind === 'switch' && route.routeName === name) || isShowing(child, route as Branch, name);
    }
    if (!navigator.modal) return false;
  }
  return false;
};

const reduce = (root: Navigator, state: NavState, action: NavAction): NavState | undefined => {
  if (action.type === 'Navigation/CLOSE') return without(root, state, action.keys);
  const hasKey = 'key' in action && action.key !== undefined;
  if (action.type !== 'Navigation/NAVIGATE') return (hasKey ? anywhere : attempt)(root, state, stepFor(action));
  if (!hasKey && !hasParams(action.params) && isShowing(root, state, action.routeName)) return state;
  return navigate(root, state, action);
};

/** Reducer for the whole navigation tree, which is plain data. An impossible action returns the same state object. */
export const createNavReducer = (root: Navigator) => {
  const start: NavState = { key: 'StackRouterRoot', ...startOf(root) };
  return (state: NavState = start, action: NavAction | RecordAction): NavState =>
    isNavAction(action) ? (reduce(root, state, action) ?? state) : state;
};
