import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../foundations/icons/VelorIcon';
import { useColor, useLightOrDark } from '../../foundations/theme/colors';

export type MultiSelectIndicatorIconProps = {
  selected?: boolean;
  variant?: 'checkmark-only' | 'circle-checkmark';
  showUnselected?: boolean;
};

export const MultiSelectIndicatorIcon = ({
  selected = false,
  variant = 'checkmark-only',
  showUnselected = false,
}: MultiSelectIndicatorIconProps) => {
  const fill = useColor(selected ? 'states.selected' : 'surface.divider');
  return (
    <View style={styles.multi}>
      {(selected || showUnselected) &&
        (variant === 'circle-checkmark' ? (
          <VelorIcon.FilledCircleCheckmark complete={selected} width={24} height={24} />
        ) : (
          <VelorIcon.Checkmark checkmarkOnly width={24} height={24} fill={fill} />
        ))}
    </View>
  );
};

export const RadioSelectedIcon = ({ selected = false }: { selected?: boolean }) => {
  const selectedColor = useColor('states.selected');
  const idle = useColor('states.inactive');
  const dot = useLightOrDark('white', '#1E1E1E');
  return (
    <View
      style={[
        styles.radio,
        { borderColor: selected ? selectedColor : idle },
        selected && { backgroundColor: selectedColor },
      ]}
    >
      {selected && <View style={[styles.dot, { backgroundColor: dot }]} />}
    </View>
  );
};

const styles = StyleSheet.create({
  multi: { minWidth: 20, marginRight: 1 },
  radio: { width: 24, height: 24, borderRadius: 12, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
