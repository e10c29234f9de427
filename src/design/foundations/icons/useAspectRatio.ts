import { useCallback } from 'react';

type Size = { height?: number; width?: number };

/** Completes a size of which one side is known. The ratio is width to height. */
export const useAspectRatio = (ratio: number) =>
  useCallback(
    ({ height, width }: Size): Size => {
      if (height && !width) return { height, width: height * ratio };
      if (width && !height) return { height: width / ratio, width };
      return { height, width };
    },
    [ratio],
  );
