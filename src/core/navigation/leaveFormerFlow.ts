import type { Thunk } from '../store/types';
import { closePages } from './commands';
import { findPagesOfKind } from './queries';

/**
 * For flows whose pages share their answers. What was asked before doesn't fit a new one: nobody may come back to pages
 * of the former, wherever they are open. Other pages above them stay.
 */
export const leaveFormerFlow =
  (isOfFlow: (routeName: string) => boolean): Thunk =>
  (dispatch, getState) => {
    const former = findPagesOfKind(getState().nav, isOfFlow);
    if (former.length) dispatch(closePages(former.map(({ key }) => key)));
  };
