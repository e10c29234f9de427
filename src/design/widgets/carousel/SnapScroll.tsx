import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollViewInstance,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { hasNativeDriver } from '../../../platform/animationDriver';

export type SnapHandle = { scrollTo: (place: number, animated?: boolean) => void };

type SnapScrollProps = {
  /** Distance between snap positions. */
  interval: number;
  /** Index of the current snap position. Kept when the interval changes, for example when the phone is turned. */
  place: number;
  scrollX: Animated.Value;
  onSettle: (place: number) => void;
  onTouched?: () => void;
  scrollEnabled?: boolean;
  /** For children without anything to press: makes the carousel focusable, so that arrow keys work in browsers. */
  takesFocus?: boolean;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Each child needs the style `snapsHere`. */
  children?: ReactNode;
  ref?: Ref<SnapHandle>;
};

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const isBrowser = Platform.OS === 'web';
const restAfter = 80;

// In browsers, the children define the snap positions.
const browserSnapping = isBrowser && ({ scrollSnapType: 'x mandatory' } as ViewStyle);
export const snapsHere = (align: 'center' | 'start') => isBrowser && ({ scrollSnapAlign: align } as ViewStyle);

/** Browsers interrupt the scrolling of a covered page. It continues when the page is back. */
const isCovered = (view: unknown) => (view as HTMLElement | null)?.clientWidth === 0;

/** Horizontal scroll view that snaps at equal distances. */
export const SnapScroll = ({
  interval,
  place,
  scrollX,
  onSettle,
  onTouched,
  scrollEnabled = true,
  takesFocus = false,
  style,
  contentContainerStyle,
  children,
  ref,
}: SnapScrollProps) => {
  const scroll = useRef<ScrollViewInstance>(null);
  const scrollTo = (target: number, animated = true) => scroll.current?.scrollTo({ x: target * interval, animated });
  useImperativeHandle(ref, () => ({ scrollTo }));

  const stay = useEffectEvent(() => scrollTo(place, false));
  useEffect(() => stay(), [interval]);

  const settle = useEffectEvent((x: number) => onSettle(Math.round(x / interval)));
  // Browsers don't report the end of scrolling.
  useEffect(() => {
    if (!isBrowser) return;
    let timer: ReturnType<typeof setTimeout>;
    const listener = scrollX.addListener(({ value }) => {
      clearTimeout(timer);
      timer = setTimeout(() => isCovered(scroll.current) || settle(value), restAfter);
    });
    return () => {
      clearTimeout(timer);
      scrollX.removeListener(listener);
    };
    // Clears a pending timer, which would divide the old position by the new interval.
  }, [scrollX, interval]);

  return (
    <Animated.ScrollView
      ref={scroll}
      horizontal
      {...(isBrowser && takesFocus && { tabIndex: 0 })}
      scrollEnabled={scrollEnabled}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      decelerationRate="fast"
      snapToInterval={interval}
      disableIntervalMomentum
      onTouchStart={onTouched}
      onLayout={isBrowser ? ({ nativeEvent }) => nativeEvent.layout.width > 0 && scrollTo(place, false) : undefined}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
        useNativeDriver: hasNativeDriver,
      })}
      onMomentumScrollEnd={({ nativeEvent }: ScrollEvent) =>
        onSettle(Math.round(nativeEvent.contentOffset.x / interval))
      }
      style={[browserSnapping, style]}
      contentContainerStyle={contentContainerStyle}
    >
      {children}
    </Animated.ScrollView>
  );
};
