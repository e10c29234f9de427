import { Animated } from 'react-native';

import { SCROLLABLE_HEIGHT } from './measures';

/** How far the list that shows has been scrolled: what the header over it follows. */
export const createSharedScroll = () => {
  const value = new Animated.Value(0);
  let offset = 0;
  return {
    value,
    /** The part of it that the header follows. */
    collapsed: () => Math.min(offset, SCROLLABLE_HEIGHT),
    /** On phones the header follows the finger by itself: then only the number is noted. */
    note: (y: number) => {
      offset = y;
    },
    set: (y: number) => {
      const moved = Math.max(Math.min(y, SCROLLABLE_HEIGHT), 0) !== Math.max(Math.min(offset, SCROLLABLE_HEIGHT), 0);
      offset = y;
      if (moved) value.setValue(y);
    },
  };
};

export type SharedScroll = ReturnType<typeof createSharedScroll>;
