import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../../design/foundations/text/Text';
import { BaseNotificationCard } from '../../../../sdui/cards/NotificationCard';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { backgroundOf } from './backgroundOf';
import { CardTitle, PlayMark } from './CardParts';
import { BADGE } from './colors.data';
import type { CardProps } from './types';

export const StrategyAnnouncementCard = ({ item, section }: CardProps<'StrategyAnnouncementNotificationPayload'>) => {
  const handleUiAction = useHandleUiAction();
  return (
    <BaseNotificationCard
      cardBackgroundImage={backgroundOf(item)}
      seen={item.seen ?? false}
      onPress={() => void handleUiAction(item.action)}
    >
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
            <PlayMark />
          </View>
        )}
      </View>
    </BaseNotificationCard>
  );
};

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
