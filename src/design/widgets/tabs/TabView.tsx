import { type PropsWithChildren, type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { useOnLayoutMeasurements } from '../../../core/hooks/useOnLayoutMeasurements';
import { useInert } from '../../../platform/inert';
import { type SnapHandle, SnapScroll, snapsHere } from '../carousel/SnapScroll';

export type TabRoute = { key: string; title?: string };
type TabState<Route extends TabRoute = TabRoute> = { index: number; routes: Route[] };

/** Props that a tab view passes to its tab bar. */
export type TabBarSlot<Route extends TabRoute = TabRoute> = {
  navigationState: TabState<Route>;
  /** Index of the visible tab, with fractions during a swipe. */
  position: Animated.AnimatedInterpolation<number>;
  onIndexChange: (index: number) => void;
};

type TabViewProps<Route extends TabRoute> = {
  navigationState: TabState<Route>;
  onIndexChange: (index: number) => void;
  renderScene: (scene: { route: Route }) => ReactNode;
  renderTabBar?: (slot: TabBarSlot<Route>) => ReactNode;
  /** "bottom" renders the bar after the scenes, so that an absolutely positioned bar covers them. */
  tabBarPosition?: 'top' | 'bottom';
  swipeEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  sceneContainerStyle?: StyleProp<ViewStyle>;
};

type SceneProps = PropsWithChildren<{ isCurrent: boolean; style: StyleProp<ViewStyle> }>;

const Scene = ({ isCurrent, style, children }: SceneProps) => (
  <View {...useInert(!isCurrent)} style={style}>
    {children}
  </View>
);

/** Pages side by side, selected by swiping or with a tab bar. */
export const TabView = <Route extends TabRoute>({
  navigationState,
  onIndexChange,
  renderScene,
  renderTabBar,
  tabBarPosition = 'top',
  swipeEnabled = true,
  style,
  sceneContainerStyle,
}: TabViewProps<Route>) => {
  const { index, routes } = navigationState;
  const [measured, measure] = useOnLayoutMeasurements();
  // Most tab views fill the window: the scenes render at once, without waiting for the layout.
  const { width: windowWidth } = useWindowDimensions();
  const width = measured.width || windowWidth;
  const [scrollX] = useState(() => new Animated.Value(0));
  const scroll = useRef<SnapHandle>(null);
  const shown = useRef(index);
  useEffect(() => {
    if (shown.current !== index) scroll.current?.scrollTo(index);
    shown.current = index;
  }, [index]);

  const settle = (reached: number) => {
    if (reached === index) return;
    shown.current = reached;
    onIndexChange(reached);
  };
  const last = Math.max(routes.length - 1, 1);
  const position = scrollX.interpolate({ inputRange: [0, width * last], outputRange: [0, last] });
  const bar = renderTabBar?.({ navigationState, position, onIndexChange });
  return (
    <View style={[styles.fill, style]}>
      {tabBarPosition === 'top' && bar}
      <View style={styles.fill} onLayout={measure}>
        <SnapScroll
          ref={scroll}
          interval={width}
          place={index}
          scrollX={scrollX}
          onSettle={settle}
          scrollEnabled={swipeEnabled}
          // Without a bar, only the arrow keys change the page.
          takesFocus={!renderTabBar}
        >
          {routes.map((route, place) => (
            <Scene
              key={route.key}
              isCurrent={place === index}
              style={[{ width, height: measured.height || undefined }, snapsHere('start'), sceneContainerStyle]}
            >
              {renderScene({ route })}
            </Scene>
          ))}
        </SnapScroll>
      </View>
      {tabBarPosition === 'bottom' && bar}
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
