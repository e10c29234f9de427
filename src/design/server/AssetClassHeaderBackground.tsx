import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, View, type ViewProps } from 'react-native';

import { useColorSetting_DEPRECATED, useLightOrDark } from '../foundations/theme/colors';
import { SduiGradient, type ServerGradient } from './SduiGradient';
import { SduiImage, type ServerImage, useSduiImageAssetUri } from './SduiImage';

/** As wide as its proportions ask for at this height; 0 until they are known. */
const useImageWidth = (uri: string | undefined, height: number) => {
  const [known, setKnown] = useState<{ uri: string; ratio: number }>();
  useEffect(() => {
    if (!uri) return;
    let current = true;
    Image.getSize(
      uri,
      (width, pixels) => current && pixels && setKnown({ uri, ratio: width / pixels }),
      () => {},
    );
    return () => {
      current = false;
    };
  }, [uri]);
  return known && known.uri === uri ? height * known.ratio : 0;
};

type AssetClassHeaderBackgroundProps = ViewProps & {
  height: number;
  gradient: ServerGradient;
  image?: ServerImage | null;
  /** Moved by the screen's scrolling, so that the decoration fades while the page scrolls. */
  decorationOpacity?: Animated.Value | Animated.AnimatedInterpolation<number> | number;
};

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
  const width = useImageWidth(useSduiImageAssetUri(image), height);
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

const styles = StyleSheet.create({ fade: { alignItems: 'flex-end' } });
