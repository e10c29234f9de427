import { useEffect, useState } from 'react';
import { Image } from 'react-native';

import { Row } from '../../design/foundations/layout/Layout';
import { ContentImage } from '../../design/server/ContentImage';

type Size = { width: number; height: number };

/** Of a picture that does not tell its size. */
const USUAL_SIZE: Size = { width: 800, height: 600 };

const useNaturalSize = (src: string) => {
  const [size, setSize] = useState<Size>();
  useEffect(() => {
    let isCurrent = true;
    const answer = (width: number, height: number) => {
      if (isCurrent) setSize(width && height ? { width, height } : USUAL_SIZE);
    };
    Image.getSize(src, answer, () => answer(0, 0));
    return () => {
      isCurrent = false;
    };
  }, [src]);
  return size;
};

/** A picture as wide as its text. Nothing stands in its place until its size is known. */
export const MarkdownImage = ({ src, width }: { src: string; width: number }) => {
  const size = useNaturalSize(src);
  if (!size) return null;
  const height = (size.height / size.width) * width;
  return (
    <Row.JustifyCenter>
      <ContentImage source={{ uri: src }} resizeMode="contain" style={{ width, height }} />
    </Row.JustifyCenter>
  );
};
