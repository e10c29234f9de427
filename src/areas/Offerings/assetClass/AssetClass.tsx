/*
 * Loads the server's description of one asset class and chooses between loader, error page and
 * body. The route parameters supply the asset type for the query and an optional button override,
 * which travels to the footer and the strategy rows through context instead of props.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FullStoryView } from '../../../core/analytics/FullStoryView';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { FullScreenError } from '../../../design/widgets/error-pages/FullScreenError';
import { SectionListLoader } from '../../../design/widgets/loading/SectionListLoader';
import { useAssetClassScreenQuery } from '../../../graphql/generated/operations';
import type { AssetType } from '../../../graphql/generated/schema';
import type { ScreenProps } from '../../../navigation/router/navigator';
import { getFunctionParam } from '../shared/functionParam';
import { AssetClassBody } from './AssetClassBody';
import { AssetClassCTAContextProvider } from './context';

/**
 * The background's own safe area is switched off, so the top inset is added by hand around the
 * back row.
 */
const AssetClassScreenLoader = () => (
  <VelorBackground useSafeAreaView={false} padAndroidStatusBar={false}>
    <View style={{ paddingTop: useSafeAreaInsets().top }}>
      <VelorPadded horizontalOnly useFlex={false}>
        <AppBar.ConnectedBackRow />
      </VelorPadded>
    </View>
    <SectionListLoader />
  </VelorBackground>
);

/** Page about an asset class and its strategies. */
export const AssetClass = ({ navigation }: ScreenProps<'AssetClass'>) => {
  const assetType = navigation.getParam('assetType') ?? '';
  const actionOverride = navigation.getParam('actionOverride');
  // An override whose action is not a function is dropped whole, label included, and the server's
  // button stays. The memo keeps the context value identical between renders, so its consumers
  // don't re-render without a new override.
  const cta = useMemo(
    () => ({ actionOverride: getFunctionParam(actionOverride?.action) ? actionOverride : undefined }),
    [actionOverride],
  );
  // `notifyOnNetworkStatusChange` turns `loading` true again during a refetch, so a retry from the
  // error page shows the loader.
  const { data, error, loading, refetch } = useAssetClassScreenQuery({
    variables: { input: { assetType: assetType as AssetType } },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  const screen = data?.uiAssetClassScreen;
  // Data is tested before `loading` and `error`: once a screen has arrived, a refresh that is
  // running or has failed leaves it in place.
  if (!screen) {
    return loading ? <AssetClassScreenLoader /> : <FullScreenError error={error} refetch={refetch} />;
  }
  return (
    <FullStoryView fillParent name="AssetClass" style={styles.page}>
      <AssetClassCTAContextProvider value={cta}>
        <AssetClassBody
          // Remount for another asset class: it starts at the top.
          key={assetType}
          assetType={assetType}
          screen={screen}
        />
      </AssetClassCTAContextProvider>
    </FullStoryView>
  );
};

const styles = StyleSheet.create({ page: { overflow: 'hidden' } });
