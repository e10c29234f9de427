import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { Row } from '../../../../design/foundations/layout/Layout';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor, useFendoEnabled, useLightOrDark } from '../../../../design/foundations/theme/colors';
import { VelorPadded } from '../../../../design/widgets/basics/VelorPadded';
import { Haptics } from '../../../../platform/haptics';
import type { PeriodKey } from '../data/periods';
import { SelectorOption } from './SelectorOption';

interface PerformancePeriodSelectorProps {
  periods: readonly PeriodKey[];
  selectedPeriod: PeriodKey;
  onPeriodSelect: (period: PeriodKey) => void;
  labelMap: Record<PeriodKey, string>;
}

interface PeriodOptionProps {
  label: string;
  selected: boolean;
  onPress: () => void;
}

const PeriodOption = ({ label, selected, onPress }: PeriodOptionProps) => {
  const chosen = useColor('surface.background');
  const other = useColor(useLightOrDark('surface.divider', 'surface.Z1'));
  return (
    <PressableOpacityV2
      role="radio"
      aria-checked={selected}
      onPress={onPress}
      style={[styles.option, { backgroundColor: selected ? chosen : other }, selected && styles.raised]}
    >
      <VelorText.Button color={selected ? 'text.primary' : 'text.tertiary'}>{label}</VelorText.Button>
    </PressableOpacityV2>
  );
};

/** Buttons for the periods of a chart. */
export const PerformancePeriodSelector = memo(
  ({ periods, selectedPeriod, onPeriodSelect, labelMap }: PerformancePeriodSelectorProps) => {
    const isFendo = useFendoEnabled();
    return (
      <VelorPadded horizontalOnly useFlex={false}>
        <Row.SpaceBetween role="radiogroup">
          {periods.map((period) => {
            const option = {
              label: labelMap[period],
              selected: period === selectedPeriod,
              onPress: () => {
                onPeriodSelect(period);
                Haptics.tapMedium();
              },
            };
            return isFendo ? (
              <SelectorOption key={period} {...option} style={styles.pill} />
            ) : (
              <PeriodOption key={period} {...option} />
            );
          })}
        </Row.SpaceBetween>
      </VelorPadded>
    );
  },
);

const styles = StyleSheet.create({
  option: { flex: 1, height: 32, alignItems: 'center', justifyContent: 'center' },
  raised: { borderRadius: 4, boxShadow: '0 0 4px rgba(18, 18, 18, 0.08)' },
  // Narrow enough for seven of them on a small phone.
  pill: { borderRadius: 100, paddingHorizontal: 6 },
});
