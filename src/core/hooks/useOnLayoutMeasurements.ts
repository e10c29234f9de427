import { useCallback, useRef, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/**
 * Layout of the view that gets `onLayout`: the latest one, or the first with `onlyFirst`. Browsers report a covered page
 * as 0 by 0: that is ignored.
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
