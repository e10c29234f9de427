import { StyleSheet, View } from 'react-native';

import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor, useFendoEnabled } from '../../../../design/foundations/theme/colors';
import { SelectorOption } from '../../../Performance/shared/performance/SelectorOption';

type SelectorProps = {
  optionLabels: string[];
  /** -1 selects no option. */
  selectedIndex: number;
  handleSelectionChange: (index: number) => void;
};

/** Selects one of a few short texts, side by side. */
export const MultipleOptionHorizontalSelector = ({
  optionLabels,
  selectedIndex,
  handleSelectionChange,
}: SelectorProps) => {
  const isFendo = useFendoEnabled();
  const barColor = useColor('surface.divider');
  const raisedColor = useColor('surface.background');
  return (
    <View role="radiogroup" style={[styles.bar, { backgroundColor: barColor }]}>
      {optionLabels.map((label, index) => {
        const selected = index === selectedIndex;
        const onPress = () => handleSelectionChange(index);
        if (isFendo) return <SelectorOption key={label} {...{ label, selected, onPress }} style={styles.pill} />;
        return (
          <PressableOpacityV2
            key={label}
            role="radio"
            aria-checked={selected}
            onPress={onPress}
            style={[styles.button, selected && { backgroundColor: raisedColor }]}
          >
            <VelorText.SubtitleTwo color="accent.core">{label}</VelorText.SubtitleTwo>
          </PressableOpacityV2>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between', borderRadius: 8, padding: 2 },
  button: { flex: 1, height: 36, borderRadius: 6, alignItems: 'center', justifyContent: 'center' },
  pill: { width: 50 },
});
