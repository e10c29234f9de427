import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';

import { canOpenInApp } from '../../core/inAppPages';
import { useColor } from '../../design/foundations/theme/colors';
import { AppBar } from '../../design/widgets/app-bar/AppBar';
import { VelorPadded } from '../../design/widgets/basics/VelorPadded';
import type { ScreenProps } from '../router/navigator';
import { VelorWebView } from './VelorWebView';

// Nested safe areas would add up.
const aboveHeader: Edge[] = ['top', 'left', 'right'];
const belowHeader: Edge[] = ['bottom', 'left', 'right'];

const Header = ({ title }: { title: string }) => (
  <SafeAreaView edges={aboveHeader} style={[styles.header, { borderColor: useColor('surface.divider') }]}>
    <VelorPadded horizontalOnly useFlex={false}>
      <AppBar.CompactRow title={title} />
    </VelorPadded>
  </SafeAreaView>
);

export const WebViewScreen = ({ navigation }: ScreenProps<'WebViewScreen'>) => {
  const url = navigation.getParam('url');
  const appBar = navigation.getParam('appBar');
  // The service can open this page with any address. If the address opened outside the app, close the empty page.
  useEffect(() => {
    if (url && !canOpenInApp(url)) navigation.goBack();
  }, [url, navigation]);
  return (
    <View style={styles.fill}>
      {appBar && <Header title={appBar.title} />}
      {url && <VelorWebView url={url} edges={appBar && belowHeader} />}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { paddingBottom: 8, borderBottomWidth: 1 },
});
