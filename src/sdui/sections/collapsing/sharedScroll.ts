import { Animated } from 'react-native';

import { TITLE_HEIGHT } from './measures';

/** Scroll position of the visible list. The header follows it until its title area is gone. */
export const createSharedScroll = (titleHeight = TITLE_HEIGHT) => {
  const value = new Animated.Value(0);
  let offset = 0;
  return {
    value,
    /** Distance that the header has collapsed. */
    collapsed: () => Math.min(offset, titleHeight),
    /** Only stores the number: on phones the header follows natively. */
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
