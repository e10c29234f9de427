import { goto } from '../../core/navigation/commands';
import type { Params } from '../../core/navigation/types';
import { makeUseGoTo } from '../hooks';

/** Opens a page of the web inside the app. With `appBar: { title }` it gets a header. */
const useOpen = makeUseGoTo((url: string, params: Params = {}) => goto('WebViewScreen', { url, ...params }));

export const useGoToWebView = () => ({ goToWebView: useOpen() });
