import { screen } from '../analytics/facade';
import type { Thunk } from '../store/types';
import { type PageStart, resetTo } from './commands';
import { getPageName } from './queries';

/** For the last page of what is done: nobody comes back to those before it. A reset isn't tracked by itself. */
export const replaceAll =
  (...pages: [...PageStart[], PageStart]): Thunk =>
  (dispatch, getState) => {
    const before = getPageName(getState().nav);
    dispatch(resetTo(...pages));
    const { routeName } = pages.at(-1)!;
    if (before !== routeName) void dispatch(screen(routeName, { previous_screen: before }));
  };
