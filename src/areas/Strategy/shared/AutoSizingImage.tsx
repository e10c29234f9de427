import { type ComponentProps, useEffect, useEffectEvent } from 'react';

import { ContentImage } from '../../../design/server/ContentImage';
import { RemoteSvg } from '../../../design/server/RemoteSvg';
import { useNaturalSize } from '../../../design/server/useNaturalSize';
import { getOptimizedImageURI } from '../../Content/shared/optimizedImage';

type AutoSizingImageProps = Omit<ComponentProps<typeof ContentImage>, 'source'> & {
  uri: string;
  width: number;
  onResize?: (size: { width: number; height: number }) => void;
  /** The least width for each point of height: what is wider is cut at its sides. */
  aspectCoverHeight?: number;
};

/** A picture of a given width that finds its height by itself. */
const AutoSizingImage = ({ uri, width, onResize, aspectCoverHeight, style, ...image }: AutoSizingImageProps) => {
  const natural = useNaturalSize(uri);
  const ratio = natural ? natural.width / natural.height : Infinity;
  const height = natural ? width / Math.min(ratio, aspectCoverHeight ?? ratio) : 0;
  const tell = useEffectEvent(() => onResize?.({ width, height }));
  useEffect(() => {
    if (height) tell();
  }, [width, height]);
  // Phones can't tell the size of a drawing. Those that stand for somebody are square.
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
