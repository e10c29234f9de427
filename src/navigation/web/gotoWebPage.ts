import { gotoNamed } from '../../core/navigation/commands';
import type { Params } from '../../core/navigation/types';
import { belongsInside } from '../../core/pagesInside';
import type { Thunk } from '../../core/store/types';
import { openLink } from '../openLink';

/** Opens a page of the web inside the app, or outside what may not be shown there. */
export const gotoWebPage =
  (url: string, params: Params = {}, options: { push?: boolean } = {}): Thunk =>
  (dispatch) => {
    if (belongsInside(url)) dispatch(gotoNamed('WebViewScreen', { url, ...params }, options));
    else void dispatch(openLink(url));
  };
