import { useEffect, useMemo, useRef, useState } from 'react';
import { Animated } from 'react-native';

import { trackEvent } from '../../../../core/analytics/facade';
import { getCurrentRouteName } from '../../../../core/navigation/queries';
import { useDispatch } from '../../../../core/store/hooks';
import type { Thunk } from '../../../../core/store/types';

/** Maximum overscroll that enlarges the image. */
const MAX_OVERSCROLL = 200;

const reportRange =
  (inputRange: number[], callSite?: string): Thunk =>
  (dispatch, getState) => {
    const screen = getCurrentRouteName(getState().nav) ?? '';
    void dispatch(trackEvent('input-range-decreasing-parallax', { screen, inputRange, ...(callSite && { callSite }) }));
  };

type Movement = {
  inputRange: number[];
  outputRange: number[];
  /** Value while the scrolling can't be followed. */
  fixed: number;
  isReady: boolean;
  callSite?: string;
};

/** Animated value that follows the scrolling. If the input range isn't ascending, reports it and returns `fixed`. */
export const useScrollMovement = (
  scrollY: Animated.Value,
  { inputRange, outputRange, fixed, isReady, callSite }: Movement,
) => {
  const dispatch = useDispatch();
  const isAscending = inputRange.every((value, index) => index === 0 || value >= inputRange[index - 1]!);
  const key = inputRange.join();
  useEffect(() => {
    if (isReady && !isAscending) dispatch(reportRange(key.split(',').map(Number), callSite));
  }, [dispatch, isReady, isAscending, key, callSite]);
  const outputKey = outputRange.join();
  return useMemo(
    () =>
      isReady && isAscending
        ? scrollY.interpolate({
            inputRange: key.split(',').map(Number),
            outputRange: outputKey.split(',').map(Number),
            extrapolate: 'clamp',
          })
        : fixed,
    [scrollY, isReady, isAscending, key, outputKey, fixed],
  );
};

type Sizes = { scrollY: Animated.Value; imgHeight: number; headerHeight: number };

/** Whether less than half of the header is visible, so that it should not take presses. */
export const useIsHeaderFaint = ({ scrollY, imgHeight, headerHeight }: Sizes) => {
  const [isFaint, setFaint] = useState(false);
  const last = useRef(0);
  useEffect(() => {
    const canFade = headerHeight > 0 && imgHeight >= 2 * headerHeight;
    let headerScroll = last.current;
    const listener = scrollY.addListener(({ value }) => {
      const now = Math.max(value, 0);
      headerScroll = Math.min(Math.max(headerScroll + now - last.current, 0), imgHeight + headerHeight / 2);
      last.current = now;
      setFaint(canFade && headerScroll > imgHeight - 1.5 * headerHeight);
    });
    return () => scrollY.removeListener(listener);
  }, [scrollY, imgHeight, headerHeight]);
  return isFaint;
};

/** Animated values of the image and of the header over it. */
export const useParallaxHeaderScrollAnimations = ({ scrollY, imgHeight, headerHeight }: Sizes) => {
  // Scrolling back shows the header soon, at any scroll position.
  const headerScroll = useMemo(() => {
    // Ignores the bounce after an overscroll at the top.
    const down = scrollY.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolateLeft: 'clamp' });
    // Interpolates like an `Animated.Value`, though its type differs.
    return Animated.diffClamp(down, 0, Math.max(imgHeight + headerHeight / 2, 1)) as unknown as Animated.Value;
  }, [scrollY, imgHeight, headerHeight]);
  const imageScale = useScrollMovement(scrollY, {
    inputRange: [-MAX_OVERSCROLL, 0],
    outputRange: [(imgHeight + 2 * MAX_OVERSCROLL) / (imgHeight || 1), 1],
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
  const headerOpacity = useScrollMovement(headerScroll, {
    inputRange: [0, imgHeight - 2 * headerHeight, imgHeight - headerHeight],
    outputRange: [1, 1, 0],
    fixed: 1,
    isReady: imgHeight > 0 && headerHeight > 0,
    callSite: 'headerOpacity',
  });
  return { imageScale, imageTranslation, headerOpacity };
};
