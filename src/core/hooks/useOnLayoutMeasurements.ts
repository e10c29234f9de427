import { useCallback, useRef, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/**
 * The layout of the view that gets the callback: the latest one, or with `onlyFirst` the first.
 * While another page covers it the browser reports a size of 0 by 0: the layout before that stays.
 */
export const useOnLayoutMeasurements = ({ onlyFirst = false } = {}) => {
  const [layout, setLayout] = useState<LayoutRectangle>({ x: 0, y: 0, width: 0, height: 0 });
  const isMeasured = useRef(false);
  const onLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => {
      const { width, height } = nativeEvent.layout;
      if ((onlyFirst && isMeasured.current) || (width === 0 && height === 0)) return;
      isMeasured.current = true;
      setLayout(nativeEvent.layout);
    },
    [onlyFirst],
  );
  return [layout, onLayout] as const;
};
