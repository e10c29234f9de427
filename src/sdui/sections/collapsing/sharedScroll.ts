import { Animated } from 'react-native';

import { TITLE_HEIGHT } from './measures';

/** How far the list that shows has been scrolled: what the header over it follows, until its title's area is gone. */
export const createSharedScroll = (titleHeight = TITLE_HEIGHT) => {
  const value = new Animated.Value(0);
  let offset = 0;
  return {
    value,
    /** The part of it that the header follows. */
    collapsed: () => Math.min(offset, titleHeight),
    /** On phones the header follows the finger by itself: then only the number is noted. */
    note: (y: number) => {
      offset = y;
    },
    set: (y: number) => {
      const moved = Math.max(Math.min(y, titleHeight), 0) !== Math.max(Math.min(offset, titleHeight), 0);
      offset = y;
      if (moved) value.setValue(y);
    },
  };
};

export type SharedScroll = ReturnType<typeof createSharedScroll>;
