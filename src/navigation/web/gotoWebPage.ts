import { canOpenInApp } from '../../core/inAppPages';
import { gotoByName } from '../../core/navigation/commands';
import type { Params } from '../../core/navigation/types';
import type { Thunk } from '../../core/store/types';
import { openLink } from '../openLink';

/** Opens a web page inside the app, or in the browser if it isn't allowed inside. */
export const gotoWebPage =
  (url: string, params: Params = {}, options: { push?: boolean } = {}): Thunk =>
  (dispatch) => {
    if (canOpenInApp(url)) dispatch(gotoByName('WebViewScreen', { url, ...params }, options));
    else void dispatch(openLink(url));
  };
