import { Animated, StyleSheet, View } from 'react-native';

import { numberFormat } from '../../../core/format/numberFormat';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { useInert } from '../../../platform/inert';
import { Tabs } from '../customize/Tabs';
import { useAllocation } from '../customize/useAllocation';
import { AllocationPieChartWithCategories } from './AllocationPieChartWithCategories';

/** Diameter of the ring: full size at the top of the page, shrunk once the page is scrolled. */
const SIZE = 260;
const SHRUNK_SIZE = 195;
const SCALE = SHRUNK_SIZE / SIZE;
const TABS = 40;
/** Space above the ring. */
const AIR = 4;

/** Length from which an amount doesn't fit into the shrunk ring. */
const LONG = 9;

const Amount = ({ amount }: { amount: number }) => {
  const text = numberFormat.formatAsDollars(amount);
  const Text = text.length > LONG ? VelorText.SubtitleOne : VelorText.Heading3;
  return (
    <Text role="none" centered numberOfLines={1} style={styles.amount}>
      {text}
    </Text>
  );
};

type SummaryHeaderProps = {
  activeAssetType?: string;
  onActiveAssetTypeChange: (assetType: string) => void;
  scrollY: Animated.Value;
  /** Scroll position from which the header sticks to the top. */
  stickyFrom: number;
  areTabsShown: boolean;
};

/** The total by asset type. Shrinks as the page is scrolled, then sticks to the top with tabs under it. */
export const SummaryHeader = ({
  activeAssetType,
  onActiveAssetTypeChange,
  scrollY,
  stickyFrom,
  areTabsShown,
}: SummaryHeaderProps) => {
  const { allocatedMix, allocatedAmount } = useAllocation();
  const backgroundColor = useColor('surface.background');
  const borderColor = useColor('surface.divider');
  const active = allocatedMix.find(({ assetTypeKey }) => assetTypeKey === activeAssetType);
  const hasTabs = allocatedMix.length > 1;
  const tabs = useInert(!areTabsShown);

  const between = (from: number, to: number, outputRange: [number, number]) =>
    scrollY.interpolate({ inputRange: [from, to], outputRange, extrapolate: 'clamp' });
  const data = allocatedMix.flatMap(({ assetTypeKey, strategies }) =>
    strategies.map(({ name, amount }) => ({ amount, label: name ?? '', category: assetTypeKey ?? '' })),
  );
  return (
    <View style={[styles.box, hasTabs && styles.withTabs, { backgroundColor, borderColor }]}>
      <Animated.View style={[styles.ring, { transform: [{ scale: between(0, stickyFrom, [1, SCALE]) }] }]}>
        <AllocationPieChartWithCategories
          size={SIZE}
          cornerRadius={3}
          activeCategory={active?.assetTypeKey ?? undefined}
          data={data}
          categoryColors={Object.fromEntries(allocatedMix.map((type) => [type.assetTypeKey, type.color ?? '']))}
          onCategoryPress={onActiveAssetTypeChange}
        >
          <Animated.View style={{ transform: [{ scale: between(0, stickyFrom, [1, 1 / SCALE]) }] }}>
            <Amount amount={active ? active.amount : allocatedAmount} />
            {!active && (
              <VelorText.BodyTwo centered color="text.secondary">
                Total
              </VelorText.BodyTwo>
            )}
          </Animated.View>
        </AllocationPieChartWithCategories>
      </Animated.View>
      {hasTabs && (
        <Animated.View
          style={[
            styles.tabs,
            {
              opacity: between(stickyFrom, stickyFrom + 20, [0, 1]),
              transform: [{ translateY: between(stickyFrom, stickyFrom + 20, [-0.2 * TABS, 0]) }],
            },
          ]}
        >
          <View {...tabs}>
            <Tabs
              activeTabKey={activeAssetType}
              tabs={allocatedMix.map(({ assetTypeKey, displayName }) => ({
                key: assetTypeKey ?? '',
                label: displayName ?? '',
              }))}
              onTabChange={onActiveAssetTypeChange}
            />
          </View>
        </Animated.View>
      )}
    </View>
  );
};

/** Height by which the full-size ring reaches below its box, which is as high as the shrunk ring. */
export const OVERHANG = SIZE - SHRUNK_SIZE;

const styles = StyleSheet.create({
  box: { height: SHRUNK_SIZE + AIR },
  withTabs: { height: SHRUNK_SIZE + AIR + TABS },
  ring: { position: 'absolute', top: AIR, alignSelf: 'center', width: SIZE, height: SIZE, transformOrigin: 'top' },
  amount: { fontVariant: ['tabular-nums'] },
  tabs: { position: 'absolute', bottom: 0, left: 0, right: 0, height: TABS },
});
