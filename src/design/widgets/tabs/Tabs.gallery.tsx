import { View } from 'react-native';

import { VelorText } from '../../foundations/text/Text';
import { Pill } from '../basics/Pill';
import { TabBar } from './TabBar';
import { TabView } from './TabView';
import { useTabState } from './useTabState';

const tabs = (variant: 'default' | 'scrollable', titles: string[], index = 0) =>
  function Tabs() {
    const { tabState, setTabIndex } = useTabState(
      titles.map((title) => ({ key: title, title })),
      index,
    );
    return (
      <View style={{ height: 120, marginHorizontal: -20 }}>
        <TabView
          navigationState={tabState}
          onIndexChange={setTabIndex}
          renderTabBar={(slot) => <TabBar {...slot} variant={variant} />}
          renderScene={({ route }) => (
            <VelorText.BodyOne style={{ padding: 20 }}>All about {route.title.toLowerCase()}</VelorText.BodyOne>
          )}
        />
      </View>
    );
  };

const Pills = () => (
  <View style={{ gap: 12, alignItems: 'flex-start' }}>
    <Pill.Row>
      <Pill text="Square" />
      <Pill rounded text="Rounded" />
      <Pill text="Coloured" overrideBackgroundColor="#4FE8C1" overrideColor="#202124" />
    </Pill.Row>
    <Pill.Strategy text="Strategy" />
  </View>
);

export const examples = {
  Fixed: tabs('default', ['Questions', 'Answers']),
  Scrollable: tabs('scrollable', ['Overview', 'Holdings', 'Performance', 'Risk', 'Documents'], 2),
  UnlikeLengths: tabs('scrollable', ['A', 'A very long title'], 1),
  Lone: tabs('scrollable', ['Overview']),
  Pills,
};
