import { WebView } from 'react-native-webview';

/** A page from outside, as large as its parent. */
export const WebPage = ({ uri }: { uri: string }) => <WebView source={{ uri }} />;
