import { render } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';

import { WebPage } from './WebPage';

let view: WebViewProps;
jest.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps) => {
    view = props;
    return null;
  },
}));

test('a page that changes its address by itself still shows; one that loads the next does not', async () => {
  const onShown = jest.fn();
  await render(<WebPage uri="https://stories.example/1" onShown={onShown} />);
  const begin = (url: string, loading: boolean) => view.onLoadStart?.({ nativeEvent: { url, loading } } as never);
  begin('https://stories.example/1#2', false);
  begin('https://stories.example/2', true);
  expect(onShown.mock.calls).toEqual([['https://stories.example/1#2'], [undefined]]);
});
