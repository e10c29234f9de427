import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';

interface SelectorOptionProps {
  label: string;
  onPress: () => void;
  selected: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One of several choices in a row. */
export const SelectorOption = ({ label, onPress, selected, style }: SelectorOptionProps) => (
  <PressableOpacityV2
    role="radio"
    aria-checked={selected}
    onPress={onPress}
    style={[styles.box, { backgroundColor: useColor(selected ? 'states.selected' : 'surface.Z0') }, style]}
  >
    <VelorText.BodyOne color={selected ? 'text.onPrimary' : 'text.primary'}>{label}</VelorText.BodyOne>
  </PressableOpacityV2>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12, paddingVertical: 4, borderRadius: 4 },
});
