/*
 * Draws one holding as a pressable row of fixed height, with logo, ticker and name on the left and
 * three performance pills on the right. The data arrives as a masked fragment, is unwrapped here
 * and handed on to the logo and the pills. A press passes the holding's id to the navigation hook.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { Divider } from '../../../design/widgets/basics/Divider';
import { type FragmentType, getFragmentData, graphql } from '../../../graphql/generated/typed';
import { HoldingLogoAsset } from '../shared/HoldingLogoAsset';
import { useGoToHolding } from '../shared/useGoToHolding';
import { HOLDING_ROW_HEIGHT } from './measures';
import { PerformancePill } from './PerformancePill';

/**
 * Spreads the sort fragment as well, so a query that selects this row's data also selects what the
 * comparators in hubList read.
 */
const HoldingsHubRow_HoldingData = graphql(`
  fragment HoldingsHubRow_HoldingData on HoldingData {
    id
    imageUrl {
      ...ImageAssetFields_Fragment
    }
    strategyKey
    performanceData {
      id
      oneDayPerformance
      oneMonthPerformance
      ytdPerformance
      price
    }
    displayData {
      id
      ticker
      displayName
    }
    ...HoldingsHub_SortData
  }
`);

/** Holding with its performance over a day, a month and the year to date. */
export const HoldingsHubRow = memo(({ item }: { item: FragmentType<typeof HoldingsHubRow_HoldingData> }) => {
  // Both displayData and performanceData may be null. The texts are then empty, and each pill
  // receives undefined, which it shows as +0.00%.
  const { id, imageUrl, displayData, performanceData } = getFragmentData(HoldingsHubRow_HoldingData, item);
  const { goToHolding } = useGoToHolding();
  return (
    <View style={styles.cell}>
      <PressableOpacityV2 onPress={() => goToHolding({ holdingInfoId: id })} style={styles.row}>
        <View style={styles.holding}>
          <HoldingLogoAsset fragmentImageAsset={imageUrl} containerStyle={styles.logo} />
          <View style={styles.names}>
            <VelorText.BodyOne numberOfLines={1}>{displayData?.ticker}</VelorText.BodyOne>
            <VelorText.Caption numberOfLines={1}>{displayData?.displayName}</VelorText.Caption>
          </View>
        </View>
        <PerformancePill performance={performanceData?.oneDayPerformance} />
        <PerformancePill performance={performanceData?.oneMonthPerformance} />
        <PerformancePill performance={performanceData?.ytdPerformance} />
      </PressableOpacityV2>
      <Divider />
    </View>
  );
});

/**
 * The cell has the fixed height and the row takes what the divider leaves of it. The flexible name
 * column absorbs the remaining width, so long names are cut to one line and the pills keep their
 * place.
 */
const styles = StyleSheet.create({
  cell: { height: HOLDING_ROW_HEIGHT, paddingHorizontal: 12 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  holding: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, marginRight: 8 },
  names: { flex: 1 },
  logo: { width: 32, height: 32 },
});
