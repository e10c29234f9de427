/*
 * Lays out label and value pairs in a wrapping row where each cell takes half the width. The
 * parity of the index tells a cell which column it is in, and so on which side it needs padding.
 * The label is also the React key, which relies on labels being distinct within a section.
 */
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../../design/foundations/theme/colors';
import type { UiStrategySectionPerformanceStatsFieldsFragment } from '../../../graphql/generated/operations';
import SectionTitleRow from '../shared/SectionTitleRow';

type Section = UiStrategySectionPerformanceStatsFieldsFragment;

type StatProps = { label: string | null; value: string | null; isRight: boolean };

/**
 * The color hook is called inside the JSX but without a condition, so the order of hooks stays the
 * same.
 */
const Stat = ({ label, value, isRight }: StatProps) => (
  <View style={[styles.cell, isRight ? styles.right : styles.left]}>
    <View style={[styles.stat, { borderColor: useColorSetting_DEPRECATED('border') }]}>
      <VelorText.Caption color="text.primary">{label}</VelorText.Caption>
      <VelorText.Caption style={styles.value}>{value}</VelorText.Caption>
    </View>
  </View>
);

/** Figures in two columns, formatted by the service. */
export const UiStrategySectionPerformanceStats = ({ section: { title, stats } }: { section: Section }) => (
  <>
    <SectionTitleRow title={title} />
    <View style={styles.stats}>
      {(stats ?? []).map(({ label, value }, index) => (
        <Stat key={label} label={label} value={value} isRight={index % 2 === 1} />
      ))}
    </View>
  </>
);

/**
 * The padding counts within the 50%, so two cells still fit in a row, with 8 + 8 = 16 between the
 * columns.
 */
const styles = StyleSheet.create({
  stats: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 20, paddingVertical: 24 },
  cell: { width: '50%' },
  left: { paddingRight: 8 },
  right: { paddingLeft: 8 },
  stat: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingVertical: 12,
    borderBottomWidth: 1,
  },
  value: { flexShrink: 0, fontVariant: ['tabular-nums'] },
});
