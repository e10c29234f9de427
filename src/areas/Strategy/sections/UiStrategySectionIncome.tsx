/*
 * Draws the income of a strategy from the section alone, without a query of its own. The expected
 * distribution and the past ones go through the same row, which lays out icon, name and
 * destination and leaves the right-hand side to IncomeValue. The isExpected flag decides there
 * between a day and an amount.
 */
import { StyleSheet, View } from 'react-native';

import { dateFormat } from '../../../core/format/dateFormat';
import { numberFormat } from '../../../core/format/numberFormat';
import { Row } from '../../../design/foundations/layout/Layout';
import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import { useColorSetting_DEPRECATED } from '../../../design/foundations/theme/colors';
import { SduiIcon } from '../../../design/server/SduiIcon';
import type { UiStrategySectionIncomeFieldsFragment } from '../../../graphql/generated/operations';
import SectionTitleRow from '../shared/SectionTitleRow';
import { TooltipIcon } from './TooltipIcon';

type Section = UiStrategySectionIncomeFieldsFragment;
type PastDistribution = NonNullable<Section['prevDistributions']>[number];

/**
 * The amount fields are optional, so a distribution that has no amount yet can use the same row.
 */
type IncomeValueProps = Pick<PastDistribution, 'date'> &
  Partial<Pick<PastDistribution, 'amount' | 'amountType'>> & { isExpected: boolean };

type IncomeRowProps = IncomeValueProps & Pick<PastDistribution, 'displayName' | 'destination' | 'icon'>;

const IncomeValue = ({ date, amount, amountType, isExpected }: IncomeValueProps) => {
  // An expected distribution shows its day and never an amount. If the date gives no text, nothing
  // is drawn rather than a bare "Expected".
  if (isExpected) {
    const day = dateFormat.monthAndDay(date);
    return day ? <VelorText.Caption>{`Expected ${day}`}</VelorText.Caption> : null;
  }
  // A missing amount and an amount of 0 both leave the place empty.
  if (!amount) return null;
  // A missing type counts as dollars; a type that is set to something other than 'dollars' makes
  // the amount a percentage.
  const isShare = amountType && amountType !== 'dollars';
  return (
    <VelorText.BodyOne style={styles.amount}>
      {isShare ? numberFormat.formatAsPercent(amount) : numberFormat.formatAsDollars(amount)}
    </VelorText.BodyOne>
  );
};

/**
 * The fields that the row doesn't draw itself are collected in value and passed on, so a new prop
 * of IncomeValue needs no change here.
 */
const IncomeRow = ({ icon, displayName, destination, ...value }: IncomeRowProps) => {
  const fill = useColorSetting_DEPRECATED('black-white');
  return (
    <Row style={styles.row}>
      {icon && <SduiIcon icon={icon} width={46} height={46} fill={fill} />}
      <View style={styles.names}>
        <VelorText.SubtitleOne numberOfLines={1}>{displayName}</VelorText.SubtitleOne>
        <Spacer.V spacing={1} />
        <VelorText.Caption numberOfLines={1}>{destination}</VelorText.Caption>
      </View>
      <IncomeValue {...value} />
    </Row>
  );
};

/** Distributions of a strategy: the next one first, then the past ones. */
export const UiStrategySectionIncome = ({ section }: { section: Section }) => {
  const { title, subtitle, tooltipAction, expectedDistribution, prevDistributions } = section;
  return (
    <>
      <SectionTitleRow title={title} subtitle={subtitle} infoDisclaimer={<TooltipIcon action={tooltipAction} />} />
      <Spacer.V spacing={2} />
      {expectedDistribution && <IncomeRow {...expectedDistribution} isExpected />}
      {(prevDistributions ?? []).map((distribution, index) => (
        <IncomeRow key={index} {...distribution} isExpected={false} />
      ))}
    </>
  );
};

const styles = StyleSheet.create({
  row: { paddingHorizontal: 20, paddingVertical: 8 },
  names: { flex: 1, marginHorizontal: 16 },
  amount: { fontVariant: ['tabular-nums'] },
});
