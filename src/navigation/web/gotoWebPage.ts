import { settings } from '../../core/config/settings';
import { gotoNamed } from '../../core/navigation/commands';
import type { Params } from '../../core/navigation/types';
import type { Thunk } from '../../core/store/types';
import { openLink } from '../openLink';

const EMPTY_FRAMES = ['about:blank', 'about:srcdoc'];

/** Partners' pages and everything that is no web page open outside. */
export const belongsInside = (url: string) =>
  !settings.partnerDomains.some((domain) => url.includes(domain)) &&
  (/^https?:/i.test(url) || EMPTY_FRAMES.includes(url));

/** Opens a page of the web inside the app, or outside what may not be shown there. */
export const gotoWebPage =
  (url: string, params: Params = {}, options: { push?: boolean } = {}): Thunk =>
  (dispatch) => {
    if (belongsInside(url)) dispatch(gotoNamed('WebViewScreen', { url, ...params }, options));
    else void dispatch(openLink(url));
  };
