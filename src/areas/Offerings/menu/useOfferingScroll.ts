import { useEffect, useMemo, useState } from 'react';
import { Animated, type LayoutChangeEvent } from 'react-native';

/** Scroll position of a page, and whether it has reached its end. */
export const createOfferingScroll = () => {
  const y = new Animated.Value(0);
  const listeners = new Set<() => void>();
  let offset = 0;
  let viewport = 0;
  let content = 0;
  const tell = () => {
    for (const listener of listeners) listener();
  };
  y.addListener(({ value }) => {
    offset = value;
    tell();
  });
  return {
    y,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      viewport = nativeEvent.layout.height;
      tell();
    },
    onContentSizeChange: (_: number, height: number) => {
      content = height;
      tell();
    },
    /** Whether a section at this offset is near enough to the top to be noticed. */
    hasReached: (top: number, nearness: number) => {
      if (!top || !viewport || !content) return false;
      return offset > top - nearness || offset + viewport >= content - 1;
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
};

export type OfferingScroll = ReturnType<typeof createOfferingScroll>;

/** Turns true, and stays true, once a section is this near to the top or the page has reached its end. */
export const useHasComeNear = (scroll: OfferingScroll, nearness: number) => {
  const [top, setTop] = useState(0);
  const [isNear, setNear] = useState(false);
  useEffect(() => {
    if (isNear) return undefined;
    const check = () => scroll.hasReached(top, nearness) && setNear(true);
    check();
    return scroll.subscribe(check);
  }, [scroll, top, nearness, isNear]);
  const measure = useMemo(
    () =>
      ({ nativeEvent }: LayoutChangeEvent) =>
        setTop(nativeEvent.layout.y),
    [],
  );
  return [isNear, measure] as const;
};
