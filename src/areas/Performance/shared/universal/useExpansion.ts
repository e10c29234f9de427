import { useRef, useState } from 'react';
import type { LayoutChangeEvent, ViewStyle } from 'react-native';
import {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';

/** Critically damped: the fastest spring without overshoot. */
const withTransition = (target: number) => withSpring(target, { damping: 20, stiffness: 100, mass: 1 });

/** Progress of the expansion: 0 in the page, 1 in full screen. */
const Curve = { min: 0, max: 1 };

interface ExpansionOptions {
  initialExpanded: boolean;
  customExpand?: () => void;
  onExpand?: () => void;
  onCollapse?: () => void;
}

/** Expands a chart to full screen and collapses it again. */
export const useExpansion = ({ initialExpanded, customExpand, onExpand, onCollapse }: ExpansionOptions) => {
  const [expanded, setExpanded] = useState(initialExpanded);
  const expandedCurve = useSharedValue(initialExpanded ? Curve.max : Curve.min);
  const widgetPositionX = useSharedValue(0);
  const widgetPositionY = useSharedValue(0);
  const origin = useRef<{ x: number; y: number }>(undefined);

  const moveFrom = (direction: 1 | -1) => {
    if (!origin.current) return;
    widgetPositionX.value = direction * origin.current.x;
    widgetPositionY.value = direction * origin.current.y;
    widgetPositionX.value = withTransition(0);
    widgetPositionY.value = withTransition(0);
  };
  const expand = () => {
    if (customExpand) return customExpand();
    onExpand?.();
    moveFrom(1);
    expandedCurve.value = withTransition(Curve.max);
    setExpanded(true);
  };
  const collapse = () => {
    moveFrom(-1);
    expandedCurve.value = withTransition(Curve.min);
    setExpanded(false);
    onCollapse?.();
  };
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    if (!expanded) origin.current = nativeEvent.layout;
  };
  const positionStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: widgetPositionX.value }, { translateY: widgetPositionY.value }],
  }));
  return { expanded, expandedCurve, expand, collapse, onLayout, positionStyle };
};

type Ends<Style> = { [Key in keyof Style]: readonly [collapsed: Style[Key], expanded: Style[Key]] };

/** Interpolates between the styles of the collapsed and the expanded chart. For texts only colours work. */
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
