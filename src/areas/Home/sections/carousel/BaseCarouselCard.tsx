import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { type ServerImage, SduiImageBackground } from '../../../../design/server/SduiImage';
import { Scrim } from '../../../../design/widgets/basics/Scrim';
import { NO_SHADE, SHADE } from '../../../../sdui/cards/scrim.data';

export type BaseCarouselCardProps = {
  backgroundImage?: ServerImage | null;
  /** Darkens the picture towards the bottom, behind the text. */
  backgroundOverlay?: boolean | null;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

export const BaseCarouselCard = ({
  backgroundImage,
  backgroundOverlay,
  onPress,
  style,
  children,
}: PropsWithChildren<BaseCarouselCardProps>) => (
  <PressableOpacityV2 onPress={onPress} style={[styles.frame, style]}>
    {backgroundImage && <SduiImageBackground imageAsset={backgroundImage} />}
    {backgroundOverlay && <Scrim bottomColors={[NO_SHADE, SHADE]} />}
    {children}
  </PressableOpacityV2>
);

const styles = StyleSheet.create({
  frame: { width: 134, height: 200, padding: 12, justifyContent: 'flex-end', borderRadius: 8, overflow: 'hidden' },
});
