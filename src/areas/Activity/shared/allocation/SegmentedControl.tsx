import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';

type SegmentedControlProps<Value extends string> = {
  values: readonly Value[];
  selectedValue: Value;
  /** Called for every press, also on the selected segment. */
  onChange: (pressed: Value) => void;
  style?: StyleProp<ViewStyle>;
};

export const SegmentedControl = <Value extends string>({
  values,
  selectedValue,
  onChange,
  style,
}: SegmentedControlProps<Value>) => {
  const barColor = useColor('surface.divider');
  const raisedColor = useColor('surface.background');
  return (
    <View role="radiogroup" style={[styles.bar, { backgroundColor: barColor }, style]}>
      {values.map((value) => {
        const isSelected = value === selectedValue;
        return (
          <PressableOpacityV2
            key={value}
            role="radio"
            aria-checked={isSelected}
            onPress={() => onChange(value)}
            style={[styles.segment, isSelected && [styles.raised, { backgroundColor: raisedColor }]]}
          >
            <VelorText.SubtitleTwo color={isSelected ? 'text.primary' : 'text.tertiary'}>{value}</VelorText.SubtitleTwo>
          </PressableOpacityV2>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { height: 42, padding: 4, borderRadius: 8, flexDirection: 'row' },
  segment: { flex: 1, borderRadius: 6, alignItems: 'center', justifyContent: 'center' },
  raised: { boxShadow: '0 0 4px rgba(0, 0, 0, 0.08)' },
});
