import { isIos } from './outside.ts';
import { webPageDecisions } from './packages.ts';
import { call } from './runtime.ts';
import { send, shownViews } from './views.ts';

// Pages of the web inside the app. None loads here, but they tell and ask what they do on a phone.

const findPage = () => shownViews().findLast(({ family }) => family.view === 'RNCWebView');

let asked = 0;

export const webPages = {
  /** The page that the app has asked for has come. Tells whether there is one. */
  loadWebPage: () => {
    const page = findPage();
    if (!page) return false;
    const url = page.props.newSource.uri;
    send(page, 'topLoadingStart', { url, loading: true });
    send(page, 'topLoadingFinish', { url, loading: false });
    return true;
  },
  /** A link in the page is pressed. Tells whether it loads in the app. */
  followInWebPage: (url: string) =>
    new Promise<boolean>((resolve) => {
      const page = findPage()!;
      const lockIdentifier = ++asked;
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
