import { useMemo, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/** Handler for `onLayout` that skips covered pages: browsers report them as 0 by 0. */
export const onVisibleLayout =
  (handle: (layout: LayoutRectangle) => void) =>
  ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width > 0 || layout.height > 0) handle(layout);
  };

/** Layout of the view that gets `onLayout`: the latest one, or the first with `onlyFirst`. */
export const useOnLayoutMeasurements = ({ onlyFirst = false } = {}) => {
  const [layout, setLayout] = useState<LayoutRectangle>({ x: 0, y: 0, width: 0, height: 0 });
  const onLayout = useMemo(
    () =>
      onVisibleLayout((measured) =>
        setLayout((known) => (onlyFirst && (known.width || known.height) ? known : measured)),
      ),
    [onlyFirst],
  );
  return [layout, onLayout] as const;
};
