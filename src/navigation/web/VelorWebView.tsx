import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';

import { belongsInside, usePageInside } from '../../core/pagesInside';
import { Spinner } from '../../design/widgets/basics/VelorSpinner';
import { WebPage } from '../../platform/WebPage';
import { useOpenLink } from '../openLink';
import { useOnMessage } from './useOnMessage';

/** Pages made for phones can't be zoomed. */
const VIEWPORT = `(() => {
  const meta = document.createElement('meta');
  meta.name = 'viewport';
  meta.content = 'width=device-width, initial-scale=1, maximum-scale=1, user-scalable=0';
  document.head.appendChild(meta);
})(); true;`;

/** A page of the web inside the app, which may ask the app to go elsewhere. */
export const VelorWebView = ({ url, edges }: { url: string; edges?: Edge[] }) => {
  const { onMessage } = useOnMessage();
  const openLink = useOpenLink();
  const page = usePageInside(url, openLink);
  const isPage = belongsInside(url);
  useEffect(() => {
    if (!isPage) void openLink(url);
  }, [isPage, openLink, url]);
  return (
    <SafeAreaView edges={edges} style={styles.fill}>
      {isPage && (
        <WebPage
          {...page}
          uri={url}
          onMessage={onMessage}
          script={VIEWPORT}
          loading={
            <View style={styles.loading}>
              <Spinner />
            </View>
          }
        />
      )}
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 }, loading: { alignItems: 'center' } });
