/*
 * Renders the fees as a table with a row for each strategy, taking names, weights and fees from
 * the query's content as they are. The heading of the fee column is pressable and calls `onInfo`,
 * which leaves it to the screen to open the explanation.
 */
import { StyleSheet, View } from 'react-native';

import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { PressableOpacityV2 } from '../../../design/foundations/layout/Pressable';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { FeeValue } from '../widgets/FeeValue';
import type { PlatformFeesContent } from './PlatformFeeSummaryScreen';

/**
 * The service may leave out the table or its list of strategies, so null is removed at both levels
 * before the type of a single row is taken.
 */
type Table = NonNullable<PlatformFeesContent['strategyPlatformFees']>;
type Row = NonNullable<Table['strategies']>[number];

/**
 * Only a null or undefined weight turns into dashes: '25%' reads '25% of Total', a missing one '--
 * of Total'. The callout goes through `Boolean` so that an empty string renders nothing.
 */
const StrategyPlatformFeeRow = ({ strategyName, calloutText, portfolioWeight, platformFee, originalValue }: Row) => (
  <View role="row" style={[styles.strategy, { borderColor: useColor('surface.divider') }]}>
    <View style={styles.sides}>
      <View role="cell" style={styles.name}>
        <VelorText.BodyOne>{strategyName}</VelorText.BodyOne>
        {Boolean(calloutText) && <VelorText.Caption color="accent.core">{calloutText}</VelorText.Caption>}
      </View>
      <View role="cell">
        <FeeValue value={platformFee} originalValue={originalValue} Text={VelorText.BodyOne} />
      </View>
    </View>
    <VelorText.Caption>{`${portfolioWeight ?? '--'} of Total`}</VelorText.Caption>
  </View>
);

/** Table of fees by strategy. Its heading opens an explanation of the fees. */
export const StrategyPlatformFeesTable = ({ feeTitle, strategies, onInfo }: Table & { onInfo: () => void }) => (
  <View role="table">
    <View role="row" style={styles.sides}>
      <VelorText.SubtitleTwo role="columnheader">Strategy</VelorText.SubtitleTwo>
      <View role="columnheader">
        <PressableOpacityV2 onPress={onInfo} hitSlop={16} style={styles.heading}>
          <VelorText.SubtitleTwo>{feeTitle}</VelorText.SubtitleTwo>
          <VelorIcon.InformationCircle width={16} height={16} />
        </PressableOpacityV2>
      </View>
    </View>
    {strategies?.map((strategy, index) => (
      <StrategyPlatformFeeRow key={`${index} ${strategy.strategyName}`} {...strategy} />
    ))}
  </View>
);

/**
 * `sides` is used by the heading and the rows alike, which keeps the fees under their heading.
 * `name` takes the remaining width, so a long strategy name wraps and leaves the fee at the right
 * edge.
 */
const styles = StyleSheet.create({
  sides: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  strategy: { paddingVertical: 16, gap: 4, borderBottomWidth: 1 },
  name: { flex: 1 },
});
