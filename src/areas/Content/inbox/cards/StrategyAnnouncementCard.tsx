/*
 * Card that announces a strategy with a badge above the title and a play icon for videos. Pressing
 * it runs the notification's action through ItemCard. The empty first view stands where other
 * cards have their logo, so the text remains the second child.
 */
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../../design/foundations/text/Text';
import { CardTitle, PlayIcon } from './CardParts';
import { BADGE } from './colors.data';
import { ItemCard } from './ItemCard';
import type { CardProps } from './types';

export const StrategyAnnouncementCard = ({ item, section }: CardProps<'StrategyAnnouncementNotificationPayload'>) => (
  <ItemCard item={item}>
    <View />
    <View>
      <View style={styles.badge}>
        <VelorText.SubtitleOne color="text.onMedia" style={styles.new}>
          New!
        </VelorText.SubtitleOne>
      </View>
      <CardTitle>{section.content?.title}</CardTitle>
      {section.content?.hasVideo && (
        <View style={styles.video}>
          <PlayIcon />
        </View>
      )}
    </View>
  </ItemCard>
);

/**
 * Aligning the badge to the start keeps its background as wide as its text instead of the whole
 * card.
 */
const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    marginBottom: 10,
    paddingVertical: 2,
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: BADGE,
  },
  new: { fontSize: 12, lineHeight: 16 },
  video: { alignItems: 'flex-end', marginTop: 5 },
});
