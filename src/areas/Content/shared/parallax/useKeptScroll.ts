import { useEffect, useEffectEvent, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';

/** Milliseconds that the content has to grow long enough for the old position. */
const MAX_GROWTH_TIME = 3000;

export interface KeptScroll {
  /** Scroll position at the last unmount. */
  from: number;
  /** Called with the scroll position on unmount, for example by the lock. */
  onLeave: (position: number) => void;
}

/** Restores the scroll position. Retries while the content grows, until it is long enough. */
export const useKeptScroll = ({ from, onLeave }: KeptScroll) => {
  const ref = useRef<ScrollViewInstance>(null);
  const position = useRef(from);
  const isRestoring = useRef(from > 0);
  const viewHeight = useRef(0);
  const leave = useEffectEvent(() => onLeave(position.current));
  useEffect(() => {
    const timer = setTimeout(() => {
      isRestoring.current = false;
    }, MAX_GROWTH_TIME);
    return () => {
      clearTimeout(timer);
      leave();
    };
  }, []);
  return {
    ref,
    // Focusable, so that the arrow keys scroll a text without buttons.
    tabIndex: 0 as const,
    onLayout: ({ nativeEvent }: { nativeEvent: { layout: { height: number } } }) => {
      viewHeight.current = nativeEvent.layout.height;
    },
    onContentSizeChange: (_: number, height: number) => {
      if (!isRestoring.current) return;
      ref.current?.scrollTo({ y: from, animated: false });
      if (height - viewHeight.current >= from) isRestoring.current = false;
    },
    follow: (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      if (!isRestoring.current) position.current = event.nativeEvent.contentOffset.y;
    },
    /** A touch ends the restoring. */
    onScrollBeginDrag: () => {
      isRestoring.current = false;
    },
  };
};
