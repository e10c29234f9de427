import { useCallback } from 'react';

type Size = { height?: number; width?: number };

/** Calculates the missing side of a size. The ratio is width to height. */
export const useAspectRatio = (ratio: number) =>
  useCallback(
    ({ height, width }: Size): Size => {
      if (height && !width) return { height, width: height * ratio };
      if (width && !height) return { height: width / ratio, width };
      return { height, width };
    },
    [ratio],
  );
