import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { WebViewNavigationEvent } from 'react-native-webview/lib/WebViewTypes';

import type { WebPageProps } from './WebPage.types';

/** As the systems send it: the package claims more of it. */
type Request = { url: string; isTopFrame?: boolean };

const likeAPicture = {
  style: { backgroundColor: 'transparent' },
  scalesPageToFit: true,
  textZoom: 100,
  bounces: false,
  allowsInlineMediaPlayback: true,
  automaticallyAdjustContentInsets: false,
  contentInsetAdjustmentBehavior: 'never',
  allowsBackForwardNavigationGestures: false,
} as const;

/** A page of the web, as large as its parent. It shares the app's cookies and reaches no files. */
export const WebPage = ({
  ref,
  uri,
  mayLoad,
  onShown,
  onMessage,
  loading,
  script,
  isPicture = false,
}: WebPageProps) => {
  const view = useRef<WebView<object>>(null);
  const refused = useRef<string>(undefined);
  const begin = ({ nativeEvent: { url, loading: isLoading } }: WebViewNavigationEvent) => {
    // Android waits for an answer for a quarter of a second, and loads the page then.
    if (isLoading && url === refused.current) view.current?.goBack();
    // It tells so, too, that a page has changed its address by itself: nothing loads then.
    else onShown?.(isLoading ? undefined : url);
  };
  useImperativeHandle(ref, () => ({ postMessage: (message) => view.current?.postMessage(message) }), []);
  return (
    <WebView
      ref={view}
      source={{ uri }}
      // What this list refuses the package opens in other apps, unasked: `mayLoad` decides about every address instead.
      originWhitelist={['*']}
      // Only iOS tells frames apart: Android says nothing about them.
      onShouldStartLoadWithRequest={({ url, isTopFrame = true }: Request) => {
        const isAllowed = mayLoad?.(url, { isTopFrame }) ?? true;
        refused.current = isAllowed ? undefined : url;
        return isAllowed;
      }}
      onLoadStart={begin}
      onLoad={({ nativeEvent }) => onShown?.(nativeEvent.url)}
      setSupportMultipleWindows={false}
      allowFileAccess={false}
      sharedCookiesEnabled
      allowsBackForwardNavigationGestures
      hideKeyboardAccessoryView
      startInLoadingState={loading !== undefined}
      renderLoading={() => loading ?? <></>}
      injectedJavaScript={script}
      onMessage={({ nativeEvent }) => onMessage?.({ data: nativeEvent.data, url: nativeEvent.url })}
      {...(isPicture && likeAPicture)}
    />
  );
};
