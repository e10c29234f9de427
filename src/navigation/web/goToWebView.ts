import type { RouteParams } from '../../core/navigation/routes';
import { makeUseGoTo } from '../hooks';
import { gotoWebPage } from './gotoWebPage';

/** Opens a page of the web inside the app. With `appBar: { title }` it gets a header. */
const useOpen = makeUseGoTo((url: string, params: Omit<RouteParams['WebViewScreen'], 'url'> = {}) =>
  gotoWebPage(url, params),
);

export const useGoToWebView = () => ({ goToWebView: useOpen() });
