/*
 * Draws a card of fixed height that acts as one button: a server image at the back, a scrim over
 * it, and the texts and an icon along the bottom edge of the scrim.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { type ServerImage, SduiImageBackground } from '../../../design/server/SduiImage';
import { Scrim } from '../../../design/widgets/basics/Scrim';

type TitleCardProps = {
  /**
   * Doubles as the accessible label of the button; null becomes undefined there.
   */
  title?: string | null;
  /**
   * Also decides the alignment: with a subtitle the icon sits at the bottom of the texts, without
   * one it is centered on the title.
   */
  subtitle?: string | null;
  imageAsset?: ServerImage | null;
  onPress?: () => void;
  /**
   * Replaces the default arrow.
   */
  icon?: ReactElement;
};

/** Pressable picture with a title over it. */
export const TitleCard = ({ title, subtitle, imageAsset, onPress, icon }: TitleCardProps) => (
  <PressableOpacityV2 onPress={onPress} role="button" aria-label={title ?? undefined} style={styles.card}>
    <SduiImageBackground imageAsset={imageAsset}>
      <Scrim style={styles.content}>
        <View style={[styles.row, { alignItems: subtitle ? 'flex-end' : 'center' }]}>
          <View style={styles.texts}>
            <VelorText.SubtitleOne color="text.onMedia">{title}</VelorText.SubtitleOne>
            {subtitle ? <VelorText.BodyTwo color="text.onMedia">{subtitle}</VelorText.BodyTwo> : null}
          </View>
          <Spacer.H spacing={4} />
          <View style={styles.button}>
            {icon ?? <VelorIcon.ArrowForward width={24} height={24} colorSetting="text.onMedia" />}
          </View>
        </View>
      </Scrim>
    </SduiImageBackground>
  </PressableOpacityV2>
);

/**
 * Hidden overflow clips the picture to the rounded corners. The icon's box is 40 by 40, so the
 * default arrow of 24 is centered with 8 on each side, and an icon of 40 fills it.
 */
const styles = StyleSheet.create({
  card: { height: 250, borderRadius: 4, overflow: 'hidden' },
  content: { justifyContent: 'flex-end' },
  row: { flexDirection: 'row', justifyContent: 'space-between', padding: 20 },
  texts: { flexShrink: 1 },
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
