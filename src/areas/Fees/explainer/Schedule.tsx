/*
 * Renders fees as a table, with a row for each strategy and a column for each label. The labels
 * rule the layout: each row walks through them in the same order and looks up its own fee by key,
 * so the cells stay below their headings whatever the order inside fees.
 */
import { StyleSheet, View } from 'react-native';

import { numberFormat } from '../../../core/format/numberFormat';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColor } from '../../../design/foundations/theme/colors';
import { ownValue } from '../../../utils/json';
import type { Fee, FeeDisclaimer, FeeLabel, StrategyFeeScheduleItem } from './bodies';

/**
 * Tells a missing fee from a fee of zero: no fee object or no number gives "--", 0 gives "Free",
 * and other numbers are formatted as a percentage. The default covers a strategy that has no entry
 * for a column.
 */
export const getFeeValue = ({ fee }: Pick<Fee, 'fee'> = {}) => {
  if (fee === undefined) return '--';
  return fee === 0 ? 'Free' : numberFormat.formatAsPercent(fee, 2, false);
};

type FeeCellProps = { fee?: Fee; feesDisclaimers: FeeDisclaimer[] };

/**
 * A label from the content wins over the formatted number. The symbol is that of the first
 * footnote with the fee's id, and only footnotes passed in can be found, so the caller must keep
 * those that its strategies refer to.
 */
const FeeCell = ({ fee, feesDisclaimers }: FeeCellProps) => {
  const disclaimer = feesDisclaimers.find(({ disclaimerId }) => disclaimerId === fee?.disclaimerId);
  return (
    <View role="cell" style={styles.fee}>
      <View>
        <VelorText.BodyTwo centered>{fee?.feeLabel || getFeeValue(fee)}</VelorText.BodyTwo>
        {/* Positioned beside the number, which stays centred below its heading. */}
        {Boolean(disclaimer?.symbol) && <VelorText.Caption style={styles.mark}>{disclaimer?.symbol}</VelorText.Caption>}
      </View>
    </View>
  );
};

type ScheduleProps = {
  feesLabels: FeeLabel[];
  strategiesFees: StrategyFeeScheduleItem[];
  feesDisclaimers: FeeDisclaimer[];
};

/** A table of strategies with a column for each fee. */
export const Schedule = ({ feesLabels, strategiesFees, feesDisclaimers }: ScheduleProps) => {
  const borderColor = useColor('surface.divider');
  const row = [styles.row, { borderColor }];
  // Positions are part of the keys, so a strategy or label that occurs twice still gets a key of
  // its own.
  return (
    <View role="table">
      <View role="row" style={row}>
        <View role="columnheader" style={styles.strategy}>
          <VelorText.SubtitleTwo>Strategy</VelorText.SubtitleTwo>
        </View>
        {feesLabels.map(({ key, label }, index) => (
          <View key={`${index} ${key}`} role="columnheader" style={styles.fee}>
            <VelorText.SubtitleTwo centered>{label}</VelorText.SubtitleTwo>
          </View>
        ))}
      </View>
      {strategiesFees.map(({ strategyKey, displayName, organizationDisplayName, fees }, line) => (
        <View key={`${line} ${strategyKey}`} role="row" style={row}>
          <View role="cell" style={styles.strategy}>
            <VelorText.BodyTwo>{displayName}</VelorText.BodyTwo>
            {Boolean(organizationDisplayName) && (
              <VelorText.Caption>{`by ${organizationDisplayName}`}</VelorText.Caption>
            )}
          </View>
          {feesLabels.map(({ key }, index) => (
            <FeeCell key={`${index} ${key}`} fee={ownValue(fees, key)} feesDisclaimers={feesDisclaimers} />
          ))}
        </View>
      ))}
    </View>
  );
};

/**
 * Each row is laid out by itself, so the fixed width of the fee cells is what lines up the
 * columns; the strategy name takes the space that is left.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 12, borderBottomWidth: 1 },
  strategy: { flex: 1 },
  fee: { width: 72, alignItems: 'center' },
  mark: { position: 'absolute', left: '100%', top: -4, paddingLeft: 2 },
});
