import { StyleSheet, View } from 'react-native';

import { numberFormat } from '../../../core/format/numberFormat';
import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor, useColorSetting_DEPRECATED } from '../../../design/foundations/theme/colors';
import type { ReferralStrategy } from './useReferralStrategies';

/** "05.3%" */
const formatShare = (percent: number) => `${percent.toFixed(1).padStart(4, '0')}%`;

const Mark = ({ selected }: { selected: boolean }) => {
  const chosen = useColorSetting_DEPRECATED('buttonText');
  // The divider color would have too little contrast for a control.
  const ring = useColor('icon.tertiary');
  const background = useColorSetting_DEPRECATED('background');
  const fill = selected
    ? { borderColor: chosen, backgroundColor: chosen }
    : { borderColor: ring, backgroundColor: background };
  return (
    <View style={[styles.mark, fill]}>
      <View style={[styles.dot, { backgroundColor: background }]} />
    </View>
  );
};

type StrategyRowProps = { strategy: ReferralStrategy; selected: boolean; onPress: () => void };

export const StrategyRow = ({ strategy: { title, amount, percent, locked }, selected, onPress }: StrategyRowProps) => (
  <PressableOpacityV2
    role="radio"
    aria-checked={selected}
    aria-disabled={locked}
    active={!locked}
    onPress={onPress}
    style={styles.row}
  >
    <View style={styles.texts}>
      <VelorText.BodyOne color={selected ? 'text.primary' : 'text.secondary'}>{title}</VelorText.BodyOne>
      <VelorText.Caption>{`${numberFormat.formatAsDollars(amount)} (${formatShare(percent)})`}</VelorText.Caption>
    </View>
    {locked ? <VelorIcon.Lock width={20} height={20} colorSetting="icon.accent" /> : <Mark selected={selected} />}
  </PressableOpacityV2>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 56 },
  texts: { flexShrink: 1, gap: 4, marginRight: 16 },
  mark: { width: 24, height: 24, borderRadius: 12, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
