/*
 * Draws one holding as a pressable row with logo, title, strategy name and one-day change; a press
 * opens that holding's page. The row declares the fields it needs in a fragment, which the card
 * includes for its holdings.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { type FragmentType, getFragmentData, graphql } from '../../../graphql/generated/typed';
import { PercentChangePill } from '../../Performance/shared/benchmarks/PercentChangePill';
import { HOLDING_ROW_HEIGHT } from '../hub/measures';
import { HoldingLogoAsset } from '../shared/HoldingLogoAsset';
import { useGoToHolding } from '../shared/useGoToHolding';

const TopMoversHoldingRow_HoldingDataFragment = graphql(`
  fragment TopMoversHoldingRow_HoldingDataFragment on HoldingData {
    id
    imageUrl {
      ...ImageAssetFields_Fragment
    }
    title
    subtitle
    displayData {
      id
      strategyName
    }
    performanceData {
      id
      oneDayPerformance
    }
  }
`);

type TopMoversHoldingRowProps = { holding: FragmentType<typeof TopMoversHoldingRow_HoldingDataFragment> };

export const TopMoversHoldingRow = memo(({ holding }: TopMoversHoldingRowProps) => {
  // The fragment's id doubles as the holdingInfoId for navigation. The nested display and
  // performance data can be absent, in which case the name stays blank and the pill receives
  // undefined.
  const { id, imageUrl, title, displayData, performanceData } = getFragmentData(
    TopMoversHoldingRow_HoldingDataFragment,
    holding,
  );
  const { goToHolding } = useGoToHolding();
  return (
    <PressableOpacityV2 pressedOpacity={0.5} onPress={() => goToHolding({ holdingInfoId: id })} style={styles.row}>
      <HoldingLogoAsset fragmentImageAsset={imageUrl} containerStyle={styles.logo} />
      <View style={styles.names}>
        <VelorText.BodyTwo color="text.primary" numberOfLines={1} style={styles.title}>
          {title}
        </VelorText.BodyTwo>
        <VelorText.BodyTwo color="text.secondary" numberOfLines={1} style={styles.strategy}>
          {displayData?.strategyName}
        </VelorText.BodyTwo>
      </View>
      <PercentChangePill percent={performanceData?.oneDayPerformance} />
    </PressableOpacityV2>
  );
});

/**
 * The strategy's name needs 48 plus the gap of 6. In a names box 200 wide, a title of up to 146
 * leaves it on the first line, where it grows into the free space. A title of 150 would need 204,
 * so the name moves to the second line, outside the height of 20. The title itself is capped at
 * the box's width and shortened to one line.
 */
const styles = StyleSheet.create({
  row: { height: HOLDING_ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 12 },
  logo: { width: 32, height: 32 },
  // Without enough room the strategy's name wraps to a second line, which is cut off.
  names: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', height: 20, columnGap: 6, overflow: 'hidden' },
  title: { maxWidth: '100%' },
  strategy: { flexGrow: 1, flexBasis: 48, minWidth: 48 },
});
