import { Row } from '../../design/foundations/layout/Layout';
import { ContentImage } from '../../design/server/ContentImage';
import { useNaturalSize } from '../../design/server/useNaturalSize';

/** Used if the size can't be read. */
const DEFAULT_SIZE = { width: 800, height: 600 };

/** An image as wide as its text. Renders nothing until its size is known. */
export const MarkdownImage = ({ src, width }: { src: string; width: number }) => {
  const natural = useNaturalSize(src);
  if (natural === undefined) return null;
  const size = natural ?? DEFAULT_SIZE;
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
