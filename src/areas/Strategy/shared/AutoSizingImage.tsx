import { type ComponentProps, useEffect, useEffectEvent } from 'react';

import { ContentImage } from '../../../design/server/ContentImage';
import { RemoteSvg } from '../../../design/server/RemoteSvg';
import { useNaturalSize } from '../../../design/server/useNaturalSize';
import { getOptimizedImageURI } from '../../Content/shared/optimizedImage';

type AutoSizingImageProps = Omit<ComponentProps<typeof ContentImage>, 'source'> & {
  uri: string;
  width: number;
  onResize?: (size: { width: number; height: number }) => void;
  /** Largest ratio of width to height: a wider picture is cropped at its sides. */
  aspectCoverHeight?: number;
};

/** Picture with a given width. Its own aspect ratio decides the height. */
const AutoSizingImage = ({ uri, width, onResize, aspectCoverHeight, style, ...image }: AutoSizingImageProps) => {
  const naturalSize = useNaturalSize(uri);
  const ratio = naturalSize ? naturalSize.width / naturalSize.height : Infinity;
  const height = naturalSize ? width / Math.min(ratio, aspectCoverHeight ?? ratio) : 0;
  const reportSize = useEffectEvent(() => onResize?.({ width, height }));
  useEffect(() => {
    if (height) reportSize();
  }, [width, height]);
  // Phones can't measure an SVG. The ones that are shown here are square.
  if (uri.endsWith('.svg')) return <RemoteSvg uri={uri} width={width} height={width} />;
  return (
    <ContentImage
      {...image}
      source={{ uri: getOptimizedImageURI({ uri, width }) }}
      resizeMode={aspectCoverHeight ? 'cover' : undefined}
      style={[{ width, height }, style]}
    />
  );
};

export default AutoSizingImage;
