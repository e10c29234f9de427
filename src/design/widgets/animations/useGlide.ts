import { useMemo } from 'react';

import { type Timing, useTween } from './useTween';

export type Place = { translateX?: number; translateY?: number; scale?: number };

/** Style that animates to each new position. With `from`, it starts there on first render. */
export const useGlide = (
  { translateX = 0, translateY = 0, scale = 1 }: Place,
  { from = {}, ...timing }: Timing & { from?: Place } = {},
) => {
  const x = useTween(translateX, { start: from.translateX, ...timing });
  const y = useTween(translateY, { start: from.translateY, ...timing });
  const size = useTween(scale, { start: from.scale, ...timing });
  return useMemo(() => ({ transform: [{ translateX: x }, { translateY: y }, { scale: size }] }), [x, y, size]);
};

/** Style that animates to each new width, starting from 0. */
export const useGlidingWidth = (width: number, duration: number) => ({
  width: useTween(width, { start: 0, duration, stepped: true }),
});
