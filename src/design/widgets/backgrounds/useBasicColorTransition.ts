import { useEffect, useLayoutEffect, useState } from 'react';
import { Animated, processColor } from 'react-native';

import { trackEvent } from '../../../core/analytics/facade';
import { getCurrentRouteName } from '../../../core/navigation/queries';
import { useDispatch } from '../../../core/store/hooks';
import type { Thunk } from '../../../core/store/types';

const canBeMixed = (color: string) => processColor(color) != null;

const reportColors = (): Thunk => (dispatch, getState) => {
  const screen = getCurrentRouteName(getState().nav) ?? '';
  void dispatch(trackEvent('input-range-decreasing-parallax', { screen, inputRange: [0, 1] }));
};

/** Cross-fades to each new colour within 500 ms. Returns the colour and the progress. */
export const useBasicColorTransition = (color: string) => {
  const dispatch = useDispatch();
  const [{ from, to }, setFade] = useState({ from: color, to: color });
  const [progress] = useState(() => new Animated.Value(1));
  if (color !== to) setFade({ from: to, to: color });

  useLayoutEffect(() => {
    if (from === to) return;
    progress.setValue(0);
    Animated.timing(progress, { toValue: 1, duration: 500, useNativeDriver: false }).start();
  }, [from, to, progress]);

  const isMixable = canBeMixed(from) && canBeMixed(to);
  useEffect(() => {
    if (!isMixable) dispatch(reportColors());
  });
  const isFading = isMixable && from !== to;
  return [isFading ? progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] }) : to, progress] as const;
};
