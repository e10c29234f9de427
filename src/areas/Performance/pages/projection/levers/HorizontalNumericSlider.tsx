import { memo, useEffect, useId, useRef } from 'react';
import { type GestureResponderEvent, Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Defs, Line, LinearGradient, Polygon, Rect, Stop } from 'react-native-svg';

import { touchOnly } from '../../../../../design/foundations/layout/Pressable';
import { useColor } from '../../../../../design/foundations/theme/colors';
import type { ColorToken } from '../../../../../design/foundations/theme/palettes';
import { Adjustable } from '../../../../../design/widgets/basics/Adjustable';
import { Haptics } from '../../../../../platform/haptics';
import {
  convertScrollOffsetToValue,
  convertValueToScrollOffset,
  findHapticNotch,
  type SliderScale,
} from './sliderScale';
import { useScaleScroll } from './useScaleScroll';

interface HorizontalNumericSliderProps extends Omit<SliderScale, 'minValueShown' | 'notchSpacing'> {
  /** Label and value for screen readers. */
  name: string;
  valueText: string;
  value: number;
  setValue: (value: number) => void;
  /** Whether the value was typed: the scale then moves to it without changing it. */
  lastValueWasEnteredManually?: boolean;
  setLastValueWasEnteredManually?: (wasEntered: boolean) => void;
  minValueShown?: number;
  bigNotchInterval?: number;
  notchSpacing?: number;
  width?: number;
  highlightedValuesAndColors?: Record<number, string>;
  sightColor?: ColorToken;
}

const height = 48;

const lengthOf = (isBig: boolean, isAllowed: boolean) => {
  if (isBig) return 38;
  return isAllowed ? 16 : 4;
};

type NotchesProps = SliderScale & { bigNotchInterval: number; width: number } & Pick<
    HorizontalNumericSliderProps,
    'highlightedValuesAndColors'
  >;

const Notches = memo(({ bigNotchInterval, width, highlightedValuesAndColors, ...scale }: NotchesProps) => {
  const { minValueShown, minValueAllowed, maxValueAllowed, notchValue, notchSpacing } = scale;
  const allowed = useColor('text.tertiary');
  const notAllowed = useColor('states.placeholder');
  const count = Math.floor((maxValueAllowed - minValueShown) / notchValue) + 1;
  return (
    <Svg width={width + (count - 1) * notchSpacing} height={height}>
      {Array.from({ length: count }, (_, index) => {
        const value = minValueShown + index * notchValue;
        const isAllowed = value >= minValueAllowed;
        const x = width / 2 + index * notchSpacing;
        const half = lengthOf(index % bigNotchInterval === 0, isAllowed) / 2;
        return (
          <Line
            key={index}
            x1={x}
            x2={x}
            y1={height / 2 - half}
            y2={height / 2 + half}
            strokeWidth={3}
            stroke={highlightedValuesAndColors?.[value] ?? (isAllowed ? allowed : notAllowed)}
            strokeDasharray={isAllowed ? undefined : '4.5, 2.25'}
          />
        );
      })}
    </Svg>
  );
});

/** Fades both ends of the scale and marks the chosen value in the middle. */
const Sight = memo(({ width, color }: { width: number; color: string }) => {
  const fadeId = `sides${useId().replaceAll(/\W/g, '')}`;
  const background = useColor('surface.background');
  const middle = width / 2;
  return (
    <Svg width={width} height={height} style={styles.sight}>
      <Defs>
        <LinearGradient id={fadeId} x1="0%" x2="100%" y1="0%" y2="0%">
          <Stop offset="0%" stopColor={background} stopOpacity={1} />
          <Stop offset="25%" stopColor={background} stopOpacity={0} />
          <Stop offset="75%" stopColor={background} stopOpacity={0} />
          <Stop offset="100%" stopColor={background} stopOpacity={1} />
        </LinearGradient>
      </Defs>
      <Rect width={width} height={height} fill={`url(#${fadeId})`} />
      <Polygon points={`${middle - 2.5},-1.25 ${middle + 2.5},-1.25 ${middle},2.75`} fill={color} />
      <Rect x={middle - 1} y={4.75} width={2} height={38.5} rx={1} fill={color} />
      <Polygon points={`${middle - 2.5},49.25 ${middle + 2.5},49.25 ${middle},45.25`} fill={color} />
    </Svg>
  );
});

/** Slider: the scale moves under a fixed marker to choose an amount. */
export const HorizontalNumericSlider = ({
  name,
  valueText,
  value,
  setValue,
  lastValueWasEnteredManually = false,
  setLastValueWasEnteredManually,
  minValueShown = 0,
  minValueAllowed,
  maxValueAllowed,
  notchValue,
  bigNotchInterval = 4,
  notchSpacing = 12,
  width: ownWidth,
  highlightedValuesAndColors,
  sightColor = 'text.primary',
}: HorizontalNumericSliderProps) => {
  const windowWidth = useWindowDimensions().width;
  const width = ownWidth ?? windowWidth - 40;
  const scale = { minValueShown, minValueAllowed, maxValueAllowed, notchValue, notchSpacing };
  const offset = convertValueToScrollOffset(value, scale);
  const lastHapticNotch = useRef(value);

  const triggerHapticIfNecessary = (moved: number) => {
    const notch = findHapticNotch(moved, lastHapticNotch.current, notchValue);
    if (notch === undefined) return;
    lastHapticNotch.current = notch;
    if (notch % (notchValue * bigNotchInterval) === 0) Haptics.tapHeavy();
    else Haptics.tapLight();
  };
  const { scroll, moveTo, ...follow } = useScaleScroll({
    firstOffset: offset,
    onMove: (reached) => {
      const moved = convertScrollOffsetToValue(reached, scale);
      triggerHapticIfNecessary(moved);
      setValue(moved);
    },
    onStop: (reached) => {
      const notch = Math.round(convertScrollOffsetToValue(reached, scale) / notchValue) * notchValue;
      lastHapticNotch.current = notch;
      setValue(notch);
      return convertValueToScrollOffset(notch, scale);
    },
  });
  const choose = (chosen: number) => {
    setValue(chosen);
    moveTo(convertValueToScrollOffset(chosen, scale));
  };
  const chooseTapped = ({ nativeEvent }: GestureResponderEvent) => {
    if (follow.wasDragged()) return;
    // Browsers send a click event, whose fields have other names.
    const x = nativeEvent.locationX ?? (nativeEvent as unknown as MouseEvent).offsetX;
    const tapped = convertScrollOffsetToValue(x - width / 2, scale);
    setLastValueWasEnteredManually?.(false);
    choose(Math.round(tapped / notchValue) * notchValue);
  };
  useEffect(() => {
    if (lastValueWasEnteredManually) moveTo(offset);
  }, [lastValueWasEnteredManually, offset, moveTo]);
  const handleScroll = (reached: number) => {
    if (lastValueWasEnteredManually) setLastValueWasEnteredManually?.(false);
    follow.move(reached);
  };
  const ownColor = useColor(sightColor);
  return (
    <Adjustable
      name={name}
      value={value}
      text={valueText}
      min={minValueAllowed}
      max={maxValueAllowed}
      step={notchValue}
      onChange={choose}
      style={{ width, height }}
    >
      <ScrollView
        ref={scroll}
        aria-hidden
        tabIndex={-1}
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={notchSpacing}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onTouchStart={follow.startDrag}
        onTouchEnd={follow.endDrag}
        onTouchCancel={follow.endDrag}
        onScrollBeginDrag={follow.startDrag}
        onScrollEndDrag={follow.endDrag}
        onScroll={({ nativeEvent }) => handleScroll(nativeEvent.contentOffset.x)}
      >
        <Pressable {...touchOnly} onPress={chooseTapped}>
          <View style={styles.untouchable}>
            <Notches {...scale} {...{ bigNotchInterval, width, highlightedValuesAndColors }} />
          </View>
        </Pressable>
      </ScrollView>
      <Sight width={width} color={highlightedValuesAndColors?.[value] ?? ownColor} />
    </Adjustable>
  );
};

const styles = StyleSheet.create({
  // Otherwise browsers report positions relative to a notch.
  untouchable: { pointerEvents: 'none' },
  sight: { position: 'absolute', pointerEvents: 'none', overflow: 'visible' },
});
