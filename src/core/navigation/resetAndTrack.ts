import { screen } from '../analytics/facade';
import type { Thunk } from '../store/types';
import { type PageStart, resetTo } from './commands';
import { getPageName } from './queries';

/**
 * Opens the final page of a flow without a way back to its earlier pages. Tracks the screen itself, as resets aren't
 * tracked.
 */
export const resetAndTrack =
  (...pages: [...PageStart[], PageStart]): Thunk =>
  (dispatch, getState) => {
    const before = getPageName(getState().nav);
    dispatch(resetTo(...pages));
    const { routeName } = pages.at(-1)!;
    if (before !== routeName) void dispatch(screen(routeName, { previous_screen: before }));
  };
