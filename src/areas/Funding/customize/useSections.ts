import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';

import { findSectionInView, type SectionLayout } from './sections';

/** Milliseconds during which a scroll started by a tab doesn't change the active tab. */
const SCROLL_TIME = 500;

type SectionOptions = {
  firstKey?: string;
  /** Leaves all tabs inactive at the top of the page, instead of activating the first. */
  isInactiveAtTop?: boolean;
};

/** Keeps the active tab in sync with the scroll position. */
export const useSections = (keys: string[], { firstKey, isInactiveAtTop = false }: SectionOptions = {}) => {
  const scroll = useRef<ScrollViewInstance>(null);
  const layouts = useRef(new Map<string, SectionLayout>());
  const stripHeight = useRef(0);
  const titleEnd = useRef(Infinity);
  const scrollingUntil = useRef(0);
  const initialKey = useRef(firstKey);
  const [activeKey, setActiveKey] = useState(firstKey);
  const [isTitleGone, setIsTitleGone] = useState(false);

  const scrollTo = (key: string, animated: boolean) => {
    const section = layouts.current.get(key);
    if (!section) return;
    scrollingUntil.current = Date.now() + SCROLL_TIME;
    scroll.current?.scrollTo({ y: section.y - stripHeight.current, animated });
  };
  const onSectionLayout = (key: string) => (event: LayoutChangeEvent) => {
    const { y, height } = event.nativeEvent.layout;
    layouts.current.set(key, { key, y, height });
    if (!initialKey.current || !keys.every((other) => layouts.current.has(other))) return;
    scrollTo(initialKey.current, false);
    initialKey.current = undefined;
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    const offset = contentOffset.y;
    setIsTitleGone(offset >= titleEnd.current);
    if (Date.now() < scrollingUntil.current) return;
    if (offset <= 0) {
      setActiveKey(undefined);
      return;
    }
    const sections = keys.flatMap((key) => layouts.current.get(key) ?? []);
    const inView = findSectionInView(sections, offset + stripHeight.current, offset + layoutMeasurement.height);
    if (inView) setActiveKey(inView);
  };
  return {
    scroll,
    activeKey: activeKey ?? (isInactiveAtTop ? undefined : keys[0]),
    isTitleGone,
    onScroll,
    onSectionLayout,
    onStripLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      stripHeight.current = nativeEvent.layout.height;
    },
    onTitleLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      titleEnd.current = nativeEvent.layout.height + 12;
    },
    toTop: () => {
      scrollingUntil.current = 0;
      setActiveKey(firstKey);
      scroll.current?.scrollTo({ y: 0, animated: false });
    },
    choose: (key: string) => {
      setActiveKey(key);
      scrollTo(key, true);
    },
  };
};
