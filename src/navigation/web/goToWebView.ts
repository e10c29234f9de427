import { goto } from '../../core/navigation/commands';
import type { RouteParams } from '../../core/navigation/routes';
import { makeUseGoTo } from '../hooks';

/** Opens a page of the web inside the app. With `appBar: { title }` it gets a header. */
const useOpen = makeUseGoTo((url: string, params: Omit<RouteParams['WebViewScreen'], 'url'> = {}) =>
  goto('WebViewScreen', { url, ...params }),
);

export const useGoToWebView = () => ({ goToWebView: useOpen() });
