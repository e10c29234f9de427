import { useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { useTween } from '../../../design/widgets/animations/useTween';

type BarShare = { key: string; share: number; color?: string };

type PartProps = { color?: string; share: number; start: number; duration: number; gap: number };

const easing = Easing.inOut((time) => time ** 3);

const Part = ({ color, share, start, duration, gap }: PartProps) => {
  const width = useTween(share, { start, duration, easing, stepped: true });
  return (
    <>
      <Animated.View
        style={[
          styles.part,
          { backgroundColor: color, width: width.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] }) },
        ]}
      />
      {gap > 0 && <View style={{ width: gap }} />}
    </>
  );
};

type StackedBarProps = {
  /** They add up to 1. */
  shares: BarShare[];
  height: number;
  gap?: number;
  duration?: number;
  /** Whether the first parts grow in too, and not only later changes. */
  growsIn?: boolean;
};

/** Bar of coloured parts. A removed part shrinks in its place, a new one grows at the end. */
export const StackedBar = ({ shares, height, gap = 1, duration = 500, growsIn = false }: StackedBarProps) => {
  const [first] = useState(growsIn ? [] : shares);
  const [parts, setParts] = useState(shares);
  const added = shares.filter(({ key }) => !parts.some((part) => part.key === key));
  if (added.length) setParts([...parts, ...added]);
  const find = (list: BarShare[], key: string) => list.find((part) => part.key === key)?.share;
  return (
    <View style={[styles.bar, { height }]}>
      {parts.map(({ key, color }, index) => (
        <Part
          key={key}
          color={color}
          share={find(shares, key) ?? 0}
          start={find(first, key) ?? 0}
          duration={duration}
          gap={index < parts.length - 1 && find(shares, key) !== undefined ? gap : 0}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { width: '100%', borderRadius: 4, flexDirection: 'row', overflow: 'hidden' },
  // All parts shrink to make room for the gaps.
  part: { height: '100%', flexShrink: 1 },
});
