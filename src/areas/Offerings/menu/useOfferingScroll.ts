import { useEffect, useMemo, useState } from 'react';
import { Animated, type LayoutChangeEvent } from 'react-native';

import { createObservable } from '../../../utils/observable';

/** Scroll position of a page, and whether it has reached its end. */
export const createOfferingScroll = () => {
  const y = new Animated.Value(0);
  const { get, set, subscribe } = createObservable({ offset: 0, viewport: 0, content: 0 });
  y.addListener(({ value: offset }) => set({ ...get(), offset }));
  return {
    y,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => set({ ...get(), viewport: nativeEvent.layout.height }),
    onContentSizeChange: (_: number, content: number) => set({ ...get(), content }),
    /** Whether a section at this offset is near enough to the top to be noticed. */
    isNearTop: (top: number, distance: number) => {
      const { offset, viewport, content } = get();
      if (!top || !viewport || !content) return false;
      return offset > top - distance || offset + viewport >= content - 1;
    },
    subscribe,
  };
};

export type OfferingScroll = ReturnType<typeof createOfferingScroll>;

/** Turns true, and stays true, once a section is this near to the top or the page has reached its end. */
export const useWasReached = (scroll: OfferingScroll, distance: number) => {
  const [top, setTop] = useState(0);
  const [isNear, setNear] = useState(false);
  useEffect(() => {
    if (isNear) return undefined;
    const check = () => scroll.isNearTop(top, distance) && setNear(true);
    check();
    return scroll.subscribe(check);
  }, [scroll, top, distance, isNear]);
  const measure = useMemo(
    () =>
      ({ nativeEvent }: LayoutChangeEvent) =>
        setTop(nativeEvent.layout.y),
    [],
  );
  return [isNear, measure] as const;
};
