import { useTween } from '../../../design/widgets/animations/useTween';
import { TabBar } from '../../../design/widgets/tabs/TabBar';

export type Tab = { key: string; label: string };

type TabsProps = { activeTabKey?: string; tabs: Tab[]; onTabChange: (key: string) => void };

/** Tabs with a line that slides to the active one. The parent decides which one is active. */
export const Tabs = ({ activeTabKey, tabs, onTabChange }: TabsProps) => {
  const index = Math.max(
    0,
    tabs.findIndex(({ key }) => key === activeTabKey),
  );
  const position = useTween(index, { duration: 300 });
  const last = Math.max(tabs.length - 1, 1);
  return (
    <TabBar
      variant="scrollable"
      navigationState={{ index, routes: tabs.map(({ key, label }) => ({ key, title: label })) }}
      position={position.interpolate({ inputRange: [0, last], outputRange: [0, last] })}
      onIndexChange={(next) => onTabChange(tabs[next]!.key)}
    />
  );
};
