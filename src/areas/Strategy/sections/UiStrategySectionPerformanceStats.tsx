import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../../design/foundations/theme/colors';
import type { UiStrategySectionPerformanceStatsFieldsFragment } from '../../../graphql/generated/operations';
import SectionTitleRow from '../shared/SectionTitleRow';

type Section = UiStrategySectionPerformanceStatsFieldsFragment;

/** Figures in two columns, as the service writes them. */
export const UiStrategySectionPerformanceStats = ({ section: { title, stats } }: { section: Section }) => {
  const borderColor = useColorSetting_DEPRECATED('border');
  return (
    <>
      <SectionTitleRow title={title} />
      <View style={styles.stats}>
        {(stats ?? []).map(({ label, value }, place) => (
          <View key={label} style={[styles.place, place % 2 ? styles.right : styles.left]}>
            <View style={[styles.stat, { borderColor }]}>
              <VelorText.Caption color="text.primary">{label}</VelorText.Caption>
              <VelorText.Caption style={styles.value}>{value}</VelorText.Caption>
            </View>
          </View>
        ))}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  stats: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 20, paddingVertical: 24 },
  place: { width: '50%' },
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
