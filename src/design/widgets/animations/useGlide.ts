import { useMemo } from 'react';

import { type Timing, useTween } from './useTween';

export type Place = { translateX?: number; translateY?: number; scale?: number };

/** The style of what moves to a new place by itself. With `from` it comes from there when it is first shown. */
export const useGlide = (
  { translateX = 0, translateY = 0, scale = 1 }: Place,
  { from = {}, ...timing }: Timing & { from?: Place } = {},
) => {
  const x = useTween(translateX, { start: from.translateX, ...timing });
  const y = useTween(translateY, { start: from.translateY, ...timing });
  const size = useTween(scale, { start: from.scale, ...timing });
  return useMemo(() => ({ transform: [{ translateX: x }, { translateY: y }, { scale: size }] }), [x, y, size]);
};

/** The style of what grows or shrinks to a new width by itself, from nothing when it is first shown. */
export const useGlidingWidth = (width: number, duration: number) => ({
  width: useTween(width, { start: 0, duration, stepped: true }),
});
