import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useColor } from '../../../design/foundations/theme/colors';
import { AppBar } from '../../../design/widgets/app-bar/AppBar';
import { VelorPadded } from '../../../design/widgets/basics/VelorPadded';
import { LoaderBox } from '../../../design/widgets/loading/LoaderBox';
import { TabBar } from '../../../design/widgets/tabs/TabBar';
import type { TabBarSlot } from '../../../design/widgets/tabs/TabView';
import { CollapsingHeader } from '../../../sdui/sections/collapsing/CollapsingHeader';
import { NAVBAR_HEIGHT, TITLE_HEIGHT } from '../../../sdui/sections/collapsing/measures';
import type { SharedScroll } from '../../../sdui/sections/collapsing/sharedScroll';
import type { StrategyScreenData } from './types';

const TAB_BAR_HEIGHT = 50;
/** Header height, excluding the safe area. */
export const HEADER_MAX_HEIGHT = NAVBAR_HEIGHT + TITLE_HEIGHT + TAB_BAR_HEIGHT;

type StrategyHeaderProps = {
  strategyScreenHeader: StrategyScreenData['header'];
  /** Scroll offset of the visible list. */
  scrollY: SharedScroll['value'];
  /** Undefined when the page has no tabs. */
  tabBarProps?: TabBarSlot;
};

const Tabs = (tabBarProps: TabBarSlot) => (
  <TabBar {...tabBarProps} variant="scrollable" indicatorStyle={{ backgroundColor: useColor('accent.core') }} />
);

export const StrategyHeader = ({ strategyScreenHeader: header, scrollY, tabBarProps }: StrategyHeaderProps) => (
  <CollapsingHeader
    title={header?.strategyDisplayName}
    organisation={header?.organizationDisplayName}
    gradient={header?.gradient}
    image={header?.headerBackgroundImage}
    scrollY={scrollY}
  >
    {tabBarProps && <Tabs {...tabBarProps} />}
  </CollapsingHeader>
);

export const StrategyHeaderLoader = () => {
  const { top } = useSafeAreaInsets();
  return (
    <>
      <LoaderBox style={[styles.header, { height: top + NAVBAR_HEIGHT + TITLE_HEIGHT, paddingTop: top }]}>
        <VelorPadded horizontalOnly useFlex={false}>
          <AppBar.ConnectedBackRow />
        </VelorPadded>
      </LoaderBox>
      <View style={styles.tabs}>
        {[0, 1, 2, 3, 4].map((tab) => (
          <LoaderBox key={tab} style={styles.tab} />
        ))}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  header: { borderRadius: 0 },
  tabs: {
    height: TAB_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 20,
    gap: 32,
    overflow: 'hidden',
  },
  tab: { height: 12, width: 66 },
});
