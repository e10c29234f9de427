import { useEffect, useEffectEvent, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';

/** After that it stays as short as it is. */
const LONGEST_GROWTH = 3000;

export interface KeptScroll {
  /** How far it was scrolled when it was last taken away. */
  from: number;
  /** Hears how far it is scrolled when it is taken away, as by the lock. */
  onLeave: (place: number) => void;
}

/** Takes a page up where it was left. Its text may need a while to be as long as it was. */
export const useKeptScroll = ({ from, onLeave }: KeptScroll) => {
  const ref = useRef<ScrollViewInstance>(null);
  const place = useRef(from);
  const isDue = useRef(from > 0);
  const viewHeight = useRef(0);
  const leave = useEffectEvent(() => onLeave(place.current));
  useEffect(() => {
    const timer = setTimeout(() => {
      isDue.current = false;
    }, LONGEST_GROWTH);
    return () => {
      clearTimeout(timer);
      leave();
    };
  }, []);
  return {
    ref,
    // A text has nothing to press, and the arrow keys scroll what has the focus.
    tabIndex: 0 as const,
    onLayout: ({ nativeEvent }: { nativeEvent: { layout: { height: number } } }) => {
      viewHeight.current = nativeEvent.layout.height;
    },
    onContentSizeChange: (_: number, height: number) => {
      if (!isDue.current) return;
      ref.current?.scrollTo({ y: from, animated: false });
      if (height - viewHeight.current >= from) isDue.current = false;
    },
    follow: (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      if (!isDue.current) place.current = event.nativeEvent.contentOffset.y;
    },
    /** Whoever touches it goes on from where they are. */
    onScrollBeginDrag: () => {
      isDue.current = false;
    },
  };
};
