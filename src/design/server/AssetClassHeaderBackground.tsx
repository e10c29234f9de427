/*
 * Draws a header background: a gradient from the service, a fade towards the page colour above it,
 * and an optional image at the right. The image's URL is resolved first, then its natural size,
 * from which the width is computed.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet, View, type ViewProps } from 'react-native';

import { useColorSetting_DEPRECATED, useLightOrDark } from '../foundations/theme/colors';
import { SduiGradient, type ServerGradient } from './SduiGradient';
import { SduiImage, type ServerImage, useSduiImageAssetUri } from './SduiImage';
import { useNaturalSize } from './useNaturalSize';

type AssetClassHeaderBackgroundProps = ViewProps & {
  height: number;
  gradient: ServerGradient;
  image?: ServerImage | null;
  /** Controlled by the scroll position, so that the decoration fades out. */
  decorationOpacity?: Animated.Value | Animated.AnimatedInterpolation<number> | number;
};

/**
 * Both ends share the same RGB values, so just the opacity changes along the fade.
 */
const fades = {
  light: ['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 1)'],
  dark: ['rgba(30, 30, 30, 0)', 'rgba(30, 30, 30, 1)'],
} as const;

export const AssetClassHeaderBackground = ({
  height,
  gradient,
  image,
  decorationOpacity = 1,
  style,
  ...props
}: AssetClassHeaderBackgroundProps) => {
  const backgroundColor = useColorSetting_DEPRECATED('background');
  const natural = useNaturalSize(useSduiImageAssetUri(image));
  // Keeps the aspect ratio at full header height: 300 by 200 in a header of 120 gives a width of
  // 180. Until the size is known, the width is 0.
  const width = natural ? (height * natural.width) / natural.height : 0;
  return (
    <View {...props} style={[{ height, backgroundColor }, style]}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: decorationOpacity }]}>
        <SduiGradient gradient={gradient} style={StyleSheet.absoluteFill} />
        <LinearGradient colors={useLightOrDark(fades.light, fades.dark)} style={[StyleSheet.absoluteFill, styles.fade]}>
          <SduiImage imageAsset={image} style={{ width, height }} />
        </LinearGradient>
      </Animated.View>
    </View>
  );
};

/**
 * Moves the image to the right edge.
 */
const styles = StyleSheet.create({ fade: { alignItems: 'flex-end' } });
