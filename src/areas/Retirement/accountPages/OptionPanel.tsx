import { StyleSheet, View } from 'react-native';

import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { BorderedBox } from '../../../design/widgets/basics/BorderedBox';

type OptionPanelProps = { title: string; description?: string; onPress?: () => void };

/** Account type, selectable or read-only. */
export const OptionPanel = ({ title, description, onPress }: OptionPanelProps) => {
  const panel = (
    <BorderedBox style={styles.panel}>
      <VelorText.SubtitleOne>{title}</VelorText.SubtitleOne>
      {description ? <VelorText.BodyTwo color="text.secondary">{description}</VelorText.BodyTwo> : null}
    </BorderedBox>
  );
  return (
    <View style={styles.gap}>
      {onPress ? <PressableOpacityV2 onPress={onPress}>{panel}</PressableOpacityV2> : panel}
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { padding: 20, gap: 4 },
  gap: { marginBottom: 16 },
});
