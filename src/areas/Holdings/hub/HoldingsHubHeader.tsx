import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { Divider } from '../../../design/widgets/basics/Divider';
import { AsOfDateComponent } from '../shared/AsOfDateComponent';
import type { PerformanceSortOption, SortColumn } from './hubList';
import { PERFORMANCE_PILL_WIDTH } from './measures';

interface SortProps {
  performanceSortOption: PerformanceSortOption;
  setPerformanceSortOption: (option: PerformanceSortOption) => void;
}

const titleHitSlop = { top: 12, bottom: 12 };

/** Pressing the active column reverses the order. Another column keeps the direction. */
const Title = ({
  text,
  column,
  performanceSortOption: { value, sortStyle },
  setPerformanceSortOption,
}: SortProps & { text: string; column: SortColumn }) => {
  const isActive = value === column;
  const isAscending = sortStyle === 'ASC';
  const Arrow = isAscending ? VelorIcon.SortArrowUp : VelorIcon.SortArrowDown;
  const sort = () => {
    if (!isActive) setPerformanceSortOption({ value: column, sortStyle });
    else setPerformanceSortOption({ value, sortStyle: isAscending ? 'DESC' : 'ASC' });
  };
  return (
    <PressableOpacityV2
      onPress={sort}
      hitSlop={titleHitSlop}
      accessibilityLabel={isActive ? `${text}, ${isAscending ? 'ascending' : 'descending'}` : text}
      style={column === 'ticker' ? styles.holding : styles.figure}
    >
      <VelorText.Caption color={isActive ? 'text.primary' : 'text.secondary'} style={styles.text}>
        {text}
      </VelorText.Caption>
      {isActive && <Arrow width={12} height={12} />}
    </PressableOpacityV2>
  );
};

interface HoldingsHubHeaderProps extends SortProps {
  asOfDate?: string | null;
}

/** Column titles that sort the list. */
export const HoldingsHubHeader = ({ asOfDate, ...sort }: HoldingsHubHeaderProps) => (
  <View style={{ backgroundColor: useColor('surface.background') }}>
    <View style={styles.titles}>
      <View style={styles.start}>
        <Title text="Holding" column="ticker" {...sort} />
      </View>
      <Title text="1 Day" column="oneDayPerformance" {...sort} />
      <Title text="1 Month" column="oneMonthPerformance" {...sort} />
      <Title text="YTD" column="ytdPerformance" {...sort} />
    </View>
    <Divider />
    {asOfDate ? (
      <View style={styles.date}>
        <AsOfDateComponent date={asOfDate} />
      </View>
    ) : null}
  </View>
);

const title = { flexDirection: 'row', alignItems: 'center', gap: 4 } as const;

const styles = StyleSheet.create({
  titles: { flexDirection: 'row', padding: 12 },
  start: { flex: 1, alignItems: 'flex-start' },
  holding: title,
  // Same width as the pill below, so that both are aligned. The arrow may overflow.
  figure: { ...title, width: PERFORMANCE_PILL_WIDTH, justifyContent: 'center', marginLeft: 4 },
  text: { flexShrink: 0 },
  date: { paddingHorizontal: 16, paddingVertical: 10 },
});
