/*
 * Draws a pressable card whose children lie on a background image. The container supplies the
 * slot, the rounded card and the look of a seen card. The base card fills it in paint order:
 * image, scrim, then content, so a changed order would hide the text.
 */
import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressableOpacityV2 } from '../../design/foundations/layout/Pressable';
import { ContentImage } from '../../design/server/ContentImage';
import { Scrim } from '../../design/widgets/basics/Scrim';
import { VelorCard } from '../../design/widgets/basics/VelorCard';
import { NO_SHADE, SHADE } from './scrim.data';

/**
 * The opacity of a seen card applies to the whole inner view, so image, scrim and children fade
 * together.
 */
export const NotificationCardContainerBase = ({ variant, children }: PropsWithChildren<{ variant?: 'seen' }>) => (
  <View style={styles.slot}>
    <VelorCard.Container variant="none" borderRadius={8}>
      <View style={[styles.card, variant === 'seen' && styles.seen]}>{children}</View>
    </VelorCard.Container>
  </View>
);

type BaseNotificationCardProps = PropsWithChildren<{
  cardBackgroundImage?: string;
  onPress?: () => void;
  seen?: boolean;
  /**
   * Replaces the default pair, which starts with NO_SHADE and ends with SHADE.
   */
  scrimBottomColors?: ComponentProps<typeof Scrim>['bottomColors'];
}>;

/** A vertical card with an image, darkened at the bottom behind the text. */
export const BaseNotificationCard = ({
  cardBackgroundImage,
  onPress,
  seen = false,
  scrimBottomColors = [NO_SHADE, SHADE],
  children,
}: BaseNotificationCardProps) => (
  <PressableOpacityV2 onPress={onPress} style={styles.pressable}>
    <NotificationCardContainerBase variant={seen ? 'seen' : undefined}>
      <ContentImage source={{ uri: cardBackgroundImage }} style={StyleSheet.absoluteFill} />
      <Scrim bottomColors={scrimBottomColors} />
      <View style={styles.content}>{children}</View>
    </NotificationCardContainerBase>
  </PressableOpacityV2>
);

/**
 * The image is positioned absolutely and adds no height, so minHeight keeps a card with little
 * text at 200. The hidden overflow cuts off what reaches beyond the card.
 */
const styles = StyleSheet.create({
  pressable: { flex: 1 },
  slot: { flex: 1, marginRight: 6 },
  card: { minHeight: 200, alignItems: 'stretch', overflow: 'hidden' },
  seen: { backgroundColor: 'white', opacity: 0.4 },
  content: { flex: 3, margin: 12, justifyContent: 'space-between' },
});
