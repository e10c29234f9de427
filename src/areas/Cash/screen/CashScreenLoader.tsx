import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { VelorBackground } from '../../../design/widgets/backgrounds/VelorBackground';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { LoaderBox } from '../../../design/widgets/loading/LoaderBox';
import { SectionListLoader } from '../../../design/widgets/loading/SectionListLoader';
import { NAVBAR_HEIGHT, TITLE_HEIGHT } from '../../../sdui/sections/collapsing/measures';

/** Header height, excluding the safe area. */
export const HEADER_MAX_HEIGHT = NAVBAR_HEIGHT + TITLE_HEIGHT;

const CashHeaderLoader = () => {
  const { top } = useSafeAreaInsets();
  return (
    <LoaderBox style={[styles.header, { height: top + HEADER_MAX_HEIGHT, paddingTop: top }]}>
      <VelorPadded horizontalOnly useFlex={false}>
        <AppBar.ConnectedBackRow />
      </VelorPadded>
    </LoaderBox>
  );
};

export const CashScreenLoader = () => (
  <VelorBackground useSafeAreaView={false} padAndroidStatusBar={false}>
    <CashHeaderLoader />
    <SectionListLoader />
  </VelorBackground>
);

const styles = StyleSheet.create({ header: { borderRadius: 0 } });
