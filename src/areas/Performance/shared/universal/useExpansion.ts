import { useRef, useState } from 'react';
import type { LayoutChangeEvent, ViewStyle } from 'react-native';
import {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';

/** As quick as a spring can be that doesn't swing past its end. */
const withTransition = (target: number) => withSpring(target, { damping: 20, stiffness: 100, mass: 1 });

interface ExpansionOptions {
  initialExpanded: boolean;
  customExpand?: () => void;
  onExpand?: () => void;
  onCollapse?: () => void;
}

/** Whether a chart fills the screen, and the way there and back from its place in the page. */
export const useExpansion = ({ initialExpanded, customExpand, onExpand, onCollapse }: ExpansionOptions) => {
  const [expanded, setExpanded] = useState(initialExpanded);
  const expandedCurve = useSharedValue(initialExpanded ? 1 : 0);
  const widgetPositionX = useSharedValue(0);
  const widgetPositionY = useSharedValue(0);
  const place = useRef<{ x: number; y: number }>(undefined);

  const moveFrom = (direction: 1 | -1) => {
    if (!place.current) return;
    widgetPositionX.value = direction * place.current.x;
    widgetPositionY.value = direction * place.current.y;
    widgetPositionX.value = withTransition(0);
    widgetPositionY.value = withTransition(0);
  };
  const expand = () => {
    if (customExpand) return customExpand();
    onExpand?.();
    moveFrom(1);
    expandedCurve.value = withTransition(1);
    setExpanded(true);
  };
  const collapse = () => {
    moveFrom(-1);
    expandedCurve.value = withTransition(0);
    setExpanded(false);
    onCollapse?.();
  };
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    if (!expanded) place.current = nativeEvent.layout;
  };
  const positionStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: widgetPositionX.value }, { translateY: widgetPositionY.value }],
  }));
  return { expanded, expandedCurve, expand, collapse, onLayout, positionStyle };
};

type Ends<Style> = { [Key in keyof Style]: readonly [collapsed: Style[Key], expanded: Style[Key]] };

/** A style between those of the collapsed and the expanded chart. Of its texts only colours can be. */
export const useExpandingStyle = (progress: SharedValue<number>, ends: Ends<ViewStyle>) =>
  useAnimatedStyle(() => {
    const style: Record<string, number | string> = {};
    for (const [key, [from, to]] of Object.entries(ends) as [string, [number, number] | [string, string]][])
      style[key] =
        typeof from === 'number'
          ? from + progress.value * (Number(to) - from)
          : interpolateColor(progress.value, [0, 1], [from, String(to)]);
    return style as ViewStyle;
  });
