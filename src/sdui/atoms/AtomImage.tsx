/*
 * Draws an image atom centred in a frame that is as wide as its parent allows, up to the limits
 * the service sends. The frame gets its height from the aspect ratio, and the picture fills the
 * frame.
 */
import type { ImageResizeMode } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { SduiImage } from '../../design/server/SduiImage';
import type { ImageResizeMode as ServerResizeMode } from '../../graphql/generated/schema';
import { ownValue } from '../../utils/json';
import type { ImageAtom } from './types';

const resizeModes: Record<ServerResizeMode, ImageResizeMode> = {
  CENTER: 'center',
  CONTAIN: 'contain',
  COVER: 'cover',
  STRETCH: 'stretch',
};

export const AtomImage = ({ section }: { section: ImageAtom }) => {
  const { image, aspectRatio, maxWidth, maxHeight, resizeMode } = section;
  // Zero is treated like a missing value, so a maxWidth of 0 means no limit. With maxWidth 64 and
  // aspectRatio 1, a wide parent gets a 64 by 64 frame.
  const frame = {
    // Without an aspect ratio, the image would have no height.
    aspectRatio: aspectRatio || 1,
    maxWidth: maxWidth || undefined,
    maxHeight: maxHeight || undefined,
  };
  return (
    <View style={styles.centred}>
      <View style={[styles.frame, frame]}>
        <SduiImage
          imageAsset={image}
          width="100%"
          height="100%"
          resizeMode={(resizeMode && ownValue(resizeModes, resizeMode)) || 'contain'}
          style={styles.picture}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  frame: { width: '100%' },
  picture: { width: '100%', height: '100%' },
});
