import { Image, type ImageProps } from 'expo-image';
import type { ImageResizeMode } from 'react-native';

const fits: Partial<Record<ImageResizeMode, ImageProps['contentFit']>> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'none',
};

type ContentImageProps = Omit<ImageProps, 'source' | 'contentFit' | 'resizeMode'> & {
  /** An address, or a picture that ships with the app. */
  source: { uri?: string | null } | number;
  resizeMode?: ImageResizeMode;
};

/** A picture that is kept after its first loading. */
export const ContentImage = ({
  source,
  resizeMode = 'cover',
  // Without words it is decoration. A browser would read its address aloud.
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
