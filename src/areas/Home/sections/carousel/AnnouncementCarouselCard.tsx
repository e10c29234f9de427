import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { type ServerImage, SduiImage } from '../../../../design/server/SduiImage';
import type { UiAction } from '../../../../sdui/uiAction/types';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { BaseCarouselCard, type BaseCarouselCardProps } from './BaseCarouselCard';

type AnnouncementCarouselCardProps = Omit<BaseCarouselCardProps, 'onPress'> & {
  title: string | null;
  action: UiAction | null;
  topImage?: ServerImage | null;
  isNew: boolean | null;
};

const NewTag = () => {
  const backgroundColor = useColor('text.onMedia', 0.25);
  return (
    <View style={[styles.tag, { backgroundColor }]}>
      <VelorText.Caption color="text.onMedia" style={styles.bold}>
        New!
      </VelorText.Caption>
    </View>
  );
};

export const AnnouncementCarouselCard = ({
  title,
  action,
  topImage,
  isNew,
  backgroundImage,
  backgroundOverlay,
}: AnnouncementCarouselCardProps) => {
  const handleUiAction = useHandleUiAction();
  return (
    <BaseCarouselCard
      backgroundImage={backgroundImage}
      backgroundOverlay={backgroundOverlay}
      onPress={() => handleUiAction(action)}
      style={styles.card}
    >
      <View>{topImage && <SduiImage imageAsset={topImage} resizeMode="contain" style={styles.topImage} />}</View>
      <View style={styles.foot}>
        {isNew && <NewTag />}
        <VelorText.SubtitleOne color="text.onMedia">{title}</VelorText.SubtitleOne>
      </View>
    </BaseCarouselCard>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'flex-start', justifyContent: 'space-between' },
  // Drawings bring their own size, photographs don't.
  topImage: { width: 40, height: 40 },
  foot: { alignItems: 'flex-start', gap: 4 },
  tag: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 4 },
  bold: { fontWeight: '700' },
});
