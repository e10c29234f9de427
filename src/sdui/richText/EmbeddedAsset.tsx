/*
 * Draws an image that a rich text refers to by id. `EmbeddedAsset` looks the id up in the
 * document's links, `fit` works out the size, and the url decides between the SVG and the ordinary
 * image component.
 */
import { Spacer } from '../../design/foundations/layout/Spacer';
import { ContentImage } from '../../design/server/ContentImage';
import { RemoteSvg } from '../../design/server/RemoteSvg';
import type { RichTextLinks } from './types';

const DEFAULT_SIZE = { width: 100, height: 100 };

/** Original size, scaled down if the text is narrower. */
const fit = (width: number | null | undefined, height: number | null | undefined, layoutWidth: number) => {
  // A missing or zero side leaves no usable ratio, so the fixed size is used instead.
  if (!width || !height) return DEFAULT_SIZE;
  // With a layout width of 350, 700 by 400 becomes 350 by 400 / 700 * 350 = 200, and 200 by 90
  // stays as it is.
  return width <= layoutWidth ? { width, height } : { width: layoutWidth, height: (height / width) * layoutWidth };
};

type EmbeddedAssetProps = { id: unknown; links: RichTextLinks; layoutWidth: number };

/** An image inside a text. Renders nothing if the document doesn't include it. */
export const EmbeddedAsset = ({ id, links, layoutWidth }: EmbeddedAssetProps) => {
  const { url, width, height } = links?.assets?.find((asset) => asset?.id === id)?.value ?? {};
  if (!url) return null;
  const size = fit(width, height, layoutWidth);
  return (
    <>
      {url.includes('svg') ? <RemoteSvg uri={url} {...size} /> : <ContentImage source={{ uri: url }} style={size} />}
      <Spacer.V spacing={4} />
    </>
  );
};
