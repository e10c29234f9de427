import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor, useColorSetting_DEPRECATED } from '../../../design/foundations/theme/colors';

type PrimaryBannerProps = { icon: ReactNode; title: string; onPress?: () => void };

/** Colored banner with the full width of the page. */
export const PrimaryBanner = ({ icon, title, onPress }: PrimaryBannerProps) => {
  const backgroundColor = useColorSetting_DEPRECATED('MagicMoment.scene.primary');
  return (
    <PressableOpacityV2 active={Boolean(onPress)} onPress={onPress} style={[styles.strip, { backgroundColor }]}>
      <View style={[styles.row, { opacity: onPress ? 1 : 0.5 }]}>
        <View style={styles.icon}>{icon}</View>
        <View style={styles.title}>
          <VelorText.SubtitleTwo color="text.onMedia">{title}</VelorText.SubtitleTwo>
        </View>
        <VelorIcon.ChevronRight width={12} height={12} fill={useColor('text.onMedia')} />
      </View>
    </PressableOpacityV2>
  );
};

const styles = StyleSheet.create({
  strip: { paddingHorizontal: 20, paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', marginRight: 12 },
  title: { flex: 1, marginRight: 8 },
});
