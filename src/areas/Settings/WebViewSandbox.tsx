import { webViewConfig } from '../../core/config/config';
import { useFeatureFlag } from '../../core/flags/reads';
import { Drawer } from '../../design/widgets/drawer/Drawer';
import { ListItem } from '../../design/widgets/list/ListItem';
import { useGoToWebView } from '../../navigation/web/goToWebView';
import { TextPrompt } from './TextPrompt';

/** For employees: opens any address inside the app. */
export const WebViewSandbox = () => {
  const isOn = useFeatureFlag('webview-sandbox', false);
  const { isOpen, toggle } = Drawer.useToggle();
  const { goToWebView } = useGoToWebView();
  if (!isOn) return null;
  return (
    <>
      <ListItem.Text
        title="[Internal] WebView Sandbox"
        subtitle="Test a web-based UI with your team"
        onPress={toggle}
      />
      <TextPrompt
        show={isOpen}
        onDismiss={toggle}
        title="Enter the URL to test"
        label="URL"
        initialText={`${webViewConfig.host}/_webview`}
        yes="OK"
        onSubmit={(url) => goToWebView(url)}
      />
    </>
  );
};
