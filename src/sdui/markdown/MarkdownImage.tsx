import { Row } from '../../design/foundations/layout/Layout';
import { ContentImage } from '../../design/server/ContentImage';
import { useNaturalSize } from '../../design/server/useNaturalSize';

/** Of a picture that does not tell its size. */
const USUAL_SIZE = { width: 800, height: 600 };

/** A picture as wide as its text. Nothing stands in its place until its size is known. */
export const MarkdownImage = ({ src, width }: { src: string; width: number }) => {
  const natural = useNaturalSize(src);
  if (natural === undefined) return null;
  const size = natural ?? USUAL_SIZE;
  const height = (size.height / size.width) * width;
  return (
    <Row.JustifyCenter>
      <ContentImage source={{ uri: src }} resizeMode="contain" style={{ width, height }} />
    </Row.JustifyCenter>
  );
};
