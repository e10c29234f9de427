import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';

import { hiddenFromScreenReaders } from '../../../platform/inert';
import { StripInTabs } from '../../../platform/StripInTabs';
import { type SnapHandle, SnapScroll, snapsHere } from './SnapScroll';

export type SnapCarouselHandle = {
  readonly currentIndex: number;
  snapToItem: (index: number) => void;
  snapToNext: () => void;
  snapToPrev: () => void;
};

/** Distance of a card from the centre, in cards: 1 for the next one, with fractions during scrolling. */
export type Distance = Animated.AnimatedInterpolation<number>;

export type SnapCarouselProps<Item> = {
  data: readonly Item[];
  renderItem: (slide: { item: Item; index: number; distance: Distance }) => ReactNode;
  sliderWidth: number;
  itemWidth: number;
  itemHeight?: number;
  slideStyle?: StyleProp<ViewStyle>;
  contentContainerCustomStyle?: StyleProp<ViewStyle>;
  firstItem?: number;
  /** Continues with the first card after the last one. */
  loop?: boolean;
  autoplay?: boolean;
  autoplayInterval?: number;
  activeSlideAlignment?: 'center' | 'start';
  inactiveSlideScale?: number;
  inactiveSlideOpacity?: number;
  scrollEnabled?: boolean;
  /** For cards without anything to press. */
  takesFocus?: boolean;
  /** Needed inside a `TabView`: see `StripInTabs`. */
  isInTabs?: boolean;
  onSnapToItem?: (index: number) => void;
  /** Called when another card becomes the nearest to the centre, even during scrolling. */
  onNearest?: (index: number) => void;
  /** Called when scrolling ends on the same card as before. */
  onStay?: () => void;
  ref?: Ref<SnapCarouselHandle>;
};

// Copies at both ends of a looping carousel: one to stop on, and one visible beside it.
const COPIES = 2;

/** Opacity and scale of a card, depending on its distance from the centre. */
const emphasis = (scrollX: Animated.Value, place: number, itemWidth: number, opacity: number, scale: number) => {
  if (opacity === 1 && scale === 1) return undefined;
  const inputRange = [place - 1, place, place + 1].map((near) => near * itemWidth);
  const near = (inactive: number) =>
    scrollX.interpolate({ inputRange, outputRange: [inactive, 1, inactive], extrapolate: 'clamp' });
  return { opacity: near(opacity), transform: [{ scale: near(scale) }] };
};

const distanceOf = (scrollX: Animated.Value, place: number, itemWidth: number): Distance =>
  scrollX.interpolate({ inputRange: [(place - 1) * itemWidth, (place + 1) * itemWidth], outputRange: [1, -1] });

/** Horizontally scrolling cards that snap into place. */
export const SnapCarousel = <Item,>({
  data,
  renderItem,
  sliderWidth,
  itemWidth,
  itemHeight,
  slideStyle,
  contentContainerCustomStyle,
  firstItem = 0,
  loop = false,
  autoplay = false,
  autoplayInterval = 3000,
  activeSlideAlignment = 'center',
  inactiveSlideScale = 1,
  inactiveSlideOpacity = 1,
  scrollEnabled,
  takesFocus,
  isInTabs = false,
  onSnapToItem,
  onNearest,
  onStay,
  ref,
}: SnapCarouselProps<Item>) => {
  const total = data.length;
  const copies = loop && total > 1 ? COPIES : 0;
  const [index, setIndex] = useState(firstItem);
  const scroll = useRef<SnapHandle>(null);
  const [scrollX] = useState(() => new Animated.Value((firstItem + copies) * itemWidth));

  const indexAt = (place: number) => (place - copies + total) % total;
  const settle = (place: number) => {
    const reached = indexAt(place);
    // Jump from a copy to the real card, which looks the same.
    if (reached + copies !== place) scroll.current?.scrollTo(reached + copies, false);
    if (reached === index) {
      onStay?.();
      return;
    }
    setIndex(reached);
    onSnapToItem?.(reached);
  };
  const snapToItem = (item: number) => scroll.current?.scrollTo(item + copies);
  const snapToNext = () => snapToItem(copies ? index + 1 : Math.min(index + 1, total - 1));
  const snapToPrev = () => snapToItem(copies ? index - 1 : Math.max(index - 1, 0));
  useImperativeHandle(ref, () => ({ currentIndex: index, snapToItem, snapToNext, snapToPrev }));

  const pass = useEffectEvent((x: number) => onNearest?.(indexAt(Math.round(x / itemWidth))));
  const isFollowed = Boolean(onNearest);
  useEffect(() => {
    if (!isFollowed) return undefined;
    const listener = scrollX.addListener(({ value }) => pass(value));
    return () => scrollX.removeListener(listener);
  }, [scrollX, isFollowed]);

  const [touches, setTouches] = useState(0);
  const advance = useEffectEvent(snapToNext);
  useEffect(() => {
    if (!autoplay) return;
    const timer = setTimeout(() => advance(), autoplayInterval);
    return () => clearTimeout(timer);
    // Restarts the timer after each touch or change of card.
  }, [autoplay, autoplayInterval, index, touches]);

  const spare = sliderWidth - itemWidth;
  const padding = activeSlideAlignment === 'center' ? { paddingHorizontal: spare / 2 } : { paddingRight: spare };
  const strip = (
    <SnapScroll
      key={copies}
      ref={scroll}
      interval={itemWidth}
      place={index + copies}
      scrollX={scrollX}
      onSettle={settle}
      onTouched={() => setTouches((times) => times + 1)}
      scrollEnabled={scrollEnabled}
      takesFocus={takesFocus}
      contentContainerStyle={[padding, contentContainerCustomStyle]}
    >
      {Array.from({ length: total + 2 * copies }, (_, place) => (
        <Animated.View
          key={place}
          {...((place < copies || place >= copies + total) && hiddenFromScreenReaders)}
          style={[
            { width: itemWidth, height: itemHeight },
            snapsHere(activeSlideAlignment),
            slideStyle,
            emphasis(scrollX, place, itemWidth, inactiveSlideOpacity, inactiveSlideScale),
          ]}
        >
          {renderItem({
            item: data[indexAt(place)]!,
            index: indexAt(place),
            distance: distanceOf(scrollX, place, itemWidth),
          })}
        </Animated.View>
      ))}
    </SnapScroll>
  );
  return <View style={{ width: sliderWidth }}>{isInTabs ? <StripInTabs>{strip}</StripInTabs> : strip}</View>;
};
