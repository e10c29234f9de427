import { Row } from '../../design/foundations/layout/Layout';
import { ContentImage } from '../../design/server/ContentImage';
import { useNaturalSize } from '../../design/server/useNaturalSize';

/** Of a picture that does not tell its size. */
const USUAL_SIZE = { width: 800, height: 600 };

/** A picture as wide as its text, or as there is room in a list. Nothing stands in its place until its size is known. */
export const MarkdownImage = ({ src, width }: { src: string; width: number }) => {
  const natural = useNaturalSize(src);
  if (natural === undefined) return null;
  const size = natural ?? USUAL_SIZE;
  return (
    <Row.JustifyCenter>
      <ContentImage
        source={{ uri: src }}
        resizeMode="contain"
        style={{ width, maxWidth: '100%', aspectRatio: size.width / size.height }}
      />
    </Row.JustifyCenter>
  );
};
