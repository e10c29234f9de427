import { Image, type ImageProps } from 'expo-image';
import type { ImageResizeMode } from 'react-native';

const fits: Partial<Record<ImageResizeMode, ImageProps['contentFit']>> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'none',
};

type ContentImageProps = Omit<ImageProps, 'source' | 'contentFit' | 'resizeMode'> & {
  /** A URL, or an image bundled with the app. */
  source: { uri?: string | null } | number;
  resizeMode?: ImageResizeMode;
};

/** An image that is cached after its first load. */
export const ContentImage = ({
  source,
  resizeMode = 'cover',
  // Images without a label are decorative. A browser would read out the URL.
  accessibilityLabel = '',
  ...props
}: ContentImageProps) => (
  <Image
    cachePolicy="memory-disk"
    {...props}
    accessibilityLabel={accessibilityLabel}
    source={typeof source === 'number' ? source : source.uri}
    contentFit={fits[resizeMode]}
  />
);
