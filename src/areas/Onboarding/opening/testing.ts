import type { NavAction, NavState } from '../../../core/navigation/types';
import type { RecordAction } from '../../../core/store/types';
import { answer, createCoreStore, makeUser } from '../../../core/testing';
import { setUserState } from '../../../core/user/userState';
import { reducer as address } from '../address/addressState';
import { reducer as phoneVerification } from '../phone/phoneVerificationState';
import { reducer as openAccount } from './openAccountState';

const pageNamed = (routeName: string) => ({ key: routeName, routeName });

/** Navigation stack: going to an open page closes the pages above it. */
const nav = (
  state: NavState = { key: 'root', index: 0, routes: [pageNamed('Home')] },
  given: RecordAction,
): NavState => {
  const action = given as NavAction;
  const open = state.routes;
  if (action.type === 'Navigation/BACK' && open.length > 1) {
    return { ...state, index: open.length - 2, routes: open.slice(0, -1) };
  }
  if (action.type !== 'Navigation/NAVIGATE') return state;
  const at = open.findIndex(({ routeName }) => routeName === action.routeName);
  const routes = at < 0 ? [...open, pageNamed(action.routeName)] : open.slice(0, at + 1);
  return { ...state, index: routes.length - 1, routes };
};

/** Store with the slices of an application, and a navigation stack that starts at the home page. */
export const startOpening = () => {
  answer({});
  const { dispatch, getState } = createCoreStore({ nav, address, phoneVerification, openAccount });
  dispatch(setUserState('user', makeUser()));
  return { dispatch, getState, page: () => getState().nav.routes.at(-1)!.routeName };
};
