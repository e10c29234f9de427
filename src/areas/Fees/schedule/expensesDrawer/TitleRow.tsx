/*
 * Draws the line of an expandable row: label on the left, then value, value label and a chevron.
 * It keeps no state of its own, so a press only calls the handler and the chevron turns once the
 * parent passes the new expanded value.
 */
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../../design/foundations/text/Text';
import type { Expenses, ExpandedText } from './types';

type TitleRowProps = {
  label?: string | null;
  value?: string | null;
  valueLabel?: string | null;
  subRows?: Expenses['breakdown'];
  expandedText?: ExpandedText | null;
  expanded: boolean;
  handleDropdownPress: () => void;
};

/** Visible line of a row, with a chevron when there is more to unfold. */
export const TitleRow = ({
  label,
  value,
  valueLabel,
  subRows,
  expandedText,
  expanded,
  handleDropdownPress,
}: TitleRowProps) => {
  const Chevron = expanded ? VelorIcon.ChevronUp : VelorIcon.ChevronDown;
  // The breakdown and the text are only tested for presence here, to decide whether the chevron is
  // needed. An empty breakdown array is truthy and still gets one; null or undefined does not.
  // Only the chevron is pressable, and its hit area reaches 16 beyond the button on each side.
  return (
    <View style={styles.line}>
      <VelorText.BodyOne style={styles.label}>{label}</VelorText.BodyOne>
      <View style={styles.value}>
        {Boolean(value) && <VelorText.BodyOne>{value}</VelorText.BodyOne>}
        {Boolean(valueLabel) && <VelorText.BodyTwo color="text.secondary">{valueLabel}</VelorText.BodyTwo>}
        {Boolean(subRows || expandedText) && (
          <PressableOpacityV2
            accessibilityLabel={`About ${label}`}
            aria-expanded={expanded}
            onPress={handleDropdownPress}
            hitSlop={16}
          >
            <Chevron width={20} height={20} />
          </PressableOpacityV2>
        )}
      </View>
    </View>
  );
};

/**
 * The minimum height is larger than the 20 of the chevron, so rows with and without one can keep
 * the same height.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 24 },
  label: { flex: 1 },
  value: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
