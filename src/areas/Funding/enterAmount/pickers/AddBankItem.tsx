import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { Spinner } from '../../../../design/widgets/basics/VelorSpinner';

interface AddBankItemProps {
  isLinking: boolean;
  onPress: () => void;
}

export const AddBankItem = ({ isLinking, onPress }: AddBankItemProps) => {
  const borderColor = useColor('surface.divider');
  return (
    <PressableOpacityV2 active={!isLinking} onPress={onPress} style={[styles.row, { borderColor }]}>
      {isLinking ? <Spinner /> : <VelorIcon.AddCircle width={24} height={24} colorSetting="text.primary" />}
      <View style={styles.title}>
        <VelorText.SubtitleOne>{isLinking ? 'Linking Bank...' : 'Add Bank'}</VelorText.SubtitleOne>
      </View>
      <VelorIcon.ChevronRight width={14} height={20} />
    </PressableOpacityV2>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 72, borderTopWidth: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, marginLeft: 12 },
});
