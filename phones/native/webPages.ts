import { isIos } from './outside.ts';
import { webPageDecisions } from './packages.ts';
import { call } from './runtime.ts';
import { send, shownViews } from './views.ts';

// Web pages inside the app. They don't load here, but send the same events as on a phone.

const findPage = () => shownViews().findLast(({ family }) => family.view === 'RNCWebView');

let requests = 0;

export const webPages = {
  /** Reports the requested page as loaded, and the support chat as ready. Returns false if there is none. */
  loadWebPage: () => {
    const page = findPage();
    if (!page) return false;
    const url = page.props.newSource.uri;
    send(page, 'topLoadingStart', { url, loading: true });
    send(page, 'topLoadingFinish', { url, loading: false });
    if (/#view=(chat|new)/.test(url)) send(page, 'topMessage', { url, data: JSON.stringify({ type: 'chat_ready' }) });
    return true;
  },
  /** Presses a link in the page. Returns whether it loads in the app. */
  followInWebPage: (url: string) =>
    new Promise<boolean>((resolve) => {
      const page = findPage()!;
      const lockIdentifier = ++requests;
      webPageDecisions.set(lockIdentifier, resolve);
      const request = { url, loading: false, title: '', canGoBack: false, canGoForward: false, lockIdentifier };
      if (isIos) {
        const frames = { mainDocumentURL: url, isTopFrame: true, hasTargetFrame: true };
        send(page, 'topShouldStartLoadWithRequest', { ...request, ...frames, navigationType: 'click' });
      } else {
        const { messagingModuleName } = page.props;
        const nativeEvent = { ...request, target: page.family.tag };
        call('RNCWebViewMessagingModule', 'onShouldStartLoadWithRequest', { nativeEvent, messagingModuleName });
      }
    }),
};
