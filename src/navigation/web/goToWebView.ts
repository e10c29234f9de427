import type { RouteParams } from '../../core/navigation/routes';
import { makeUseGoTo } from '../hooks';
import { gotoWebPage } from './gotoWebPage';

/** Opens a web page inside the app. `appBar: { title }` adds a header. */
const useOpen = makeUseGoTo((url: string, params: Omit<RouteParams['WebViewScreen'], 'url'> = {}) =>
  gotoWebPage(url, params),
);

export const useGoToWebView = () => ({ goToWebView: useOpen() });
