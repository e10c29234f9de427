import { useState } from 'react';

import { webViewConfig } from '../../core/config/config';
import { useFeatureFlag } from '../../core/flags/reads';
import { Spacer } from '../../design/foundations/layout/Spacer';
import { VDLButton } from '../../design/widgets/buttons/older/VDLButton';
import { Drawer } from '../../design/widgets/drawer/Drawer';
import { TextInputV2_DEPRECATED } from '../../design/widgets/inputs/older/TextInput';
import { ListItem } from '../../design/widgets/list/ListItem';
import { useGoToWebView } from '../../navigation/web/goToWebView';

/** For our own teams: opens any address inside the app. */
export const WebViewSandbox = () => {
  const isOn = useFeatureFlag('webview-sandbox', false);
  const { isOpen, toggle } = Drawer.useToggle();
  const [url, setUrl] = useState(`${webViewConfig.host}/_webview`);
  const { goToWebView } = useGoToWebView();
  if (!isOn) return null;
  const open = () => {
    toggle();
    goToWebView(url);
  };
  return (
    <>
      <ListItem.Text
        title="[Internal] WebView Sandbox"
        subtitle="Test a web-based UI with your team"
        onPress={toggle}
      />
      <Drawer show={isOpen} onDismiss={toggle} title="Enter the URL to test">
        <Spacer.V spacing={2} />
        <TextInputV2_DEPRECATED
          accessibilityLabel="URL"
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType="url"
          value={url}
          onChangeText={setUrl}
        />
        <Spacer.V spacing={5} />
        <VDLButton variant="primary" text="OK" onPress={open} />
      </Drawer>
    </>
  );
};
