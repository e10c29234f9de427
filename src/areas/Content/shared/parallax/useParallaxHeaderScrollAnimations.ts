import { useEffect, useMemo, useRef, useState } from 'react';
import { Animated } from 'react-native';

import { trackEvent } from '../../../../core/analytics/facade';
import { getCurrentRouteName } from '../../../../core/navigation/queries';
import { useDispatch } from '../../../../core/store/hooks';
import type { Thunk } from '../../../../core/store/types';

/** How far a pull at the top enlarges the picture further. */
const PULL = 200;

const reportRange =
  (inputRange: number[], callSite?: string): Thunk =>
  (dispatch, getState) => {
    const screen = getCurrentRouteName(getState().nav) ?? '';
    void dispatch(trackEvent('input-range-decreasing-parallax', { screen, inputRange, ...(callSite && { callSite }) }));
  };

type Movement = {
  inputRange: number[];
  outputRange: number[];
  /** Where there is nothing to follow. */
  fixed: number;
  isReady: boolean;
  callSite?: string;
};

/** A value that follows the scrolling. Sizes that can't be followed fix it and are reported. */
export const useScrollMovement = (
  scrollY: Animated.Value,
  { inputRange, outputRange, fixed, isReady, callSite }: Movement,
) => {
  const dispatch = useDispatch();
  const isRising = inputRange.every((value, place) => place === 0 || value >= inputRange[place - 1]!);
  const key = inputRange.join();
  useEffect(() => {
    if (isReady && !isRising) dispatch(reportRange(key.split(',').map(Number), callSite));
  }, [dispatch, isReady, isRising, key, callSite]);
  const outputKey = outputRange.join();
  return useMemo(
    () =>
      isReady && isRising
        ? scrollY.interpolate({
            inputRange: key.split(',').map(Number),
            outputRange: outputKey.split(',').map(Number),
            extrapolate: 'clamp',
          })
        : fixed,
    [scrollY, isReady, isRising, key, outputKey, fixed],
  );
};

type Sizes = { scrollY: Animated.Value; imgHeight: number; headerHeight: number };

/** Whether the header is so faint that nobody means to press it: less than half of it is seen. */
export const useIsHeaderFaint = ({ scrollY, imgHeight, headerHeight }: Sizes) => {
  const [isFaint, setFaint] = useState(false);
  const last = useRef(0);
  useEffect(() => {
    const canFade = headerHeight > 0 && imgHeight >= 2 * headerHeight;
    let turning = last.current;
    const listener = scrollY.addListener(({ value }) => {
      const now = Math.max(value, 0);
      turning = Math.min(Math.max(turning + now - last.current, 0), imgHeight + headerHeight / 2);
      last.current = now;
      setFaint(canFade && turning > imgHeight - 1.5 * headerHeight);
    });
    return () => scrollY.removeListener(listener);
  }, [scrollY, imgHeight, headerHeight]);
  return isFaint;
};

/** How the picture and what floats over it follow the scrolling. */
export const useParallaxHeaderScrollAnimations = ({ scrollY, imgHeight, headerHeight }: Sizes) => {
  // Whoever has read far down and turns back soon sees the header again.
  const turning = useMemo(() => {
    // The way back from a pull at the top is no scrolling.
    const down = scrollY.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolateLeft: 'clamp' });
    // Can be followed like any other value; only its type tells it apart.
    return Animated.diffClamp(down, 0, Math.max(imgHeight + headerHeight / 2, 1)) as unknown as Animated.Value;
  }, [scrollY, imgHeight, headerHeight]);
  const imageScale = useScrollMovement(scrollY, {
    inputRange: [-PULL, 0],
    outputRange: [(imgHeight + 2 * PULL) / (imgHeight || 1), 1],
    fixed: 1,
    isReady: imgHeight > 0,
    callSite: 'imageScale',
  });
  const imageTranslation = useScrollMovement(scrollY, {
    inputRange: [0, imgHeight],
    outputRange: [0, -imgHeight / 2],
    fixed: 0,
    isReady: imgHeight > 0,
    callSite: 'imageTranslation',
  });
  const headerOpacity = useScrollMovement(turning, {
    inputRange: [0, imgHeight - 2 * headerHeight, imgHeight - headerHeight],
    outputRange: [1, 1, 0],
    fixed: 1,
    isReady: imgHeight > 0 && headerHeight > 0,
    callSite: 'headerOpacity',
  });
  return { imageScale, imageTranslation, headerOpacity };
};
