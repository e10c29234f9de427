import { StyleSheet } from 'react-native';

import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { type ServerImage, SduiImage } from '../../../../design/server/SduiImage';
import type { UiAction } from '../../../../sdui/uiAction/types';
import { useHandleUiAction } from '../../../../sdui/uiAction/uiAction';
import { BaseCarouselCard } from './BaseCarouselCard';

interface ActionCarouselCardProps {
  title: string | null;
  action: UiAction | null;
  icon?: ServerImage | null;
}

export const ActionCarouselCard = ({ title, action, icon }: ActionCarouselCardProps) => {
  const handleUiAction = useHandleUiAction();
  const borderColor = useColor('surface.divider');
  return (
    <BaseCarouselCard onPress={() => handleUiAction(action)} style={[styles.card, { borderColor }]}>
      <VelorText.SubtitleOne color="accent.core" centered>
        {title}
      </VelorText.SubtitleOne>
      {icon && <SduiImage imageAsset={icon} width={24} height={24} resizeMode="contain" style={styles.icon} />}
    </BaseCarouselCard>
  );
};

const styles = StyleSheet.create({
  card: { width: 120, borderWidth: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  icon: { width: 24, height: 24 },
});
