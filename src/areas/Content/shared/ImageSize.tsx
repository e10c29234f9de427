import { PixelRatio, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { ContentImage } from '../../../design/server/ContentImage';
import { VelorCircle } from '../../../design/widgets/basics/VelorCircle';
import { getOptimizedImageURI } from './optimizedImage';

type Address = { uri?: string | null };

export const AVATAR_SIZE = 26;

/** Small round picture of an author. */
export const VelorTakeAvatar = ({ imageUri, style }: { imageUri?: string | null; style?: StyleProp<ViewStyle> }) => (
  <VelorCircle source={imageUri ? { uri: imageUri } : undefined} size={AVATAR_SIZE} style={[styles.avatar, style]} />
);

const Preview = ({ uri, small = false }: Address & { small?: boolean }) => {
  const size = small ? 80 : 100;
  const source = { uri: getOptimizedImageURI({ uri: uri ?? '', width: size, height: size, fit: 'fill' }) };
  return <ContentImage source={source} style={[styles.rounded, { width: size, height: size }]} />;
};

const PreviewNotification = ({ uri, width }: Address & { width: number }) => (
  <ContentImage
    source={{ uri: getOptimizedImageURI({ uri: uri ?? '', width, fit: 'fill', quality: 90 }) }}
    style={StyleSheet.absoluteFill}
  />
);

const PreviewVideo = ({ uri, width, height }: Address & { width: number; height: number }) => (
  <ContentImage
    source={{ uri: getOptimizedImageURI({ uri: uri ?? '', width, height, fit: 'fill' }) }}
    style={[StyleSheet.absoluteFill, styles.rounded]}
  />
);

const Author = ({ uri }: Address) => (
  <VelorTakeAvatar imageUri={getOptimizedImageURI({ uri: uri ?? '', width: 30, height: 30, focus: 'face' })} />
);

/** Maximum requested width, in pixels. */
const MAX_PIXELS = 1400;

const UniversalContent = ({ uri, width, height }: Address & { width?: number; height: number }) => {
  if (!width) return null;
  const isLarge = PixelRatio.getPixelSizeForLayoutSize(width) > MAX_PIXELS;
  const requestedWidth = isLarge ? MAX_PIXELS : width;
  const source = {
    uri: getOptimizedImageURI({
      uri: uri ?? '',
      width: requestedWidth,
      height: Math.round((requestedWidth * height) / width),
      fit: 'fill',
      quality: 80,
      isPixels: isLarge,
    }),
  };
  return <ContentImage source={source} style={{ width: '100%', height }} />;
};

/** Images of the content service, each requested at its displayed size. */
export const ImageSize = { Preview, PreviewNotification, PreviewVideo, Author, UniversalContent };

const styles = StyleSheet.create({
  avatar: { borderWidth: 2, borderRadius: 24 },
  rounded: { borderRadius: 4 },
});
