import { WebView } from 'react-native-webview';

import type { WebPageProps } from './WebPage.types';

/** A page of the web, as large as its parent. It shares the app's cookies and reaches no files. */
export const WebPage = ({ uri, mayLoad, onMessage, loading, script }: WebPageProps) => (
  <WebView
    source={{ uri }}
    // What this list refuses the package opens in other apps, unasked: `mayLoad` decides about every address instead.
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={({ url }: { url: string }) => mayLoad?.(url) ?? true}
    setSupportMultipleWindows={false}
    allowFileAccess={false}
    sharedCookiesEnabled
    allowsBackForwardNavigationGestures
    hideKeyboardAccessoryView
    startInLoadingState={loading !== undefined}
    renderLoading={() => loading ?? <></>}
    injectedJavaScript={script}
    onMessage={({ nativeEvent }) => onMessage?.({ data: nativeEvent.data, url: nativeEvent.url })}
  />
);
