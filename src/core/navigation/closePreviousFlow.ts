import type { Thunk } from '../store/types';
import { closePages } from './commands';
import { findPagesOfKind } from './queries';

/**
 * Closes the pages of a flow when it starts again or has ended: its pages share their state, so old ones would show wrong
 * data, or send it again. Pages of other flows stay open.
 */
export const closePreviousFlow =
  (isOfFlow: (routeName: string) => boolean): Thunk =>
  (dispatch, getState) => {
    const former = findPagesOfKind(getState().nav, isOfFlow);
    if (former.length) dispatch(closePages(former.map(({ key }) => key)));
  };
