import { useEffect, useState } from 'react';
import { Image } from 'react-native';

type Size = { width: number; height: number };

/** Size of an image in pixels: undefined until it is known, null if it can't be read. */
export const useNaturalSize = (uri: string | undefined) => {
  const [known, setKnown] = useState<{ uri: string; size: Size | null }>();
  useEffect(() => {
    if (!uri) return;
    let isCurrent = true;
    const answer = (width: number, height: number) => {
      if (isCurrent) setKnown({ uri, size: width && height ? { width, height } : null });
    };
    Image.getSize(uri, answer, () => answer(0, 0));
    return () => {
      isCurrent = false;
    };
  }, [uri]);
  return known && known.uri === uri ? known.size : undefined;
};
