import { Fragment, type PropsWithChildren, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { numberFormat } from '../../../../core/format/numberFormat';
import { throwErrorSafe, UnreachableCaseError } from '../../../../core/reporting/errors';
import { Row } from '../../../../design/foundations/layout/Layout';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText, VelorUnderline } from '../../../../design/foundations/text/Text';
import { Divider } from '../../../../design/widgets/basics/Divider';
import type { PerformanceRow } from '../data/performanceRow';
import type { UniChartSeries } from '../data/series';
import type { StrategyReportPeriodMeta, StrategyReportPeriodMetaInfo } from '../data/strategyReport';
import { dollarMagnitude, percentMagnitude } from './deltaTexts';
import { NumberDelta } from './NumberDelta';
import { PressableInfo } from './PressableInfo';
import { UniChartNetTransfersLegendItem, UniChartSeriesLegendItem } from './UniChartSeriesLegend';

const Cell = ({ children }: PropsWithChildren) => <Row.SpaceBetween style={styles.cell}>{children}</Row.SpaceBetween>;

const Figure = ({ children }: PropsWithChildren) => (
  <VelorText.BodyTwo style={styles.figure}>{children}</VelorText.BodyTwo>
);

interface OfStrategy {
  performanceRow: PerformanceRow;
  netTransfersDescription: string;
  strategyKey: string;
}

export const UniChartHeaderSeriesCellItem = ({
  performanceRow,
  series: { type, name, style },
  ...ofStrategy
}: OfStrategy & { series: UniChartSeries }) => {
  const item = { label: name, lineStyle: style, TextComponent: VelorText.BodyTwo };
  switch (type) {
    case 'balance':
      return (
        <Cell>
          <UniChartSeriesLegendItem {...item} />
          <Figure>{numberFormat.formatAsDollars(performanceRow.positionValue)}</Figure>
        </Cell>
      );
    case 'net_transfers':
      return (
        <Cell>
          <UniChartNetTransfersLegendItem {...item} {...ofStrategy} />
          <Figure>{numberFormat.formatAsDollars(performanceRow.netTransfers)}</Figure>
        </Cell>
      );
    case 'previous_close':
      return null;
    default:
      throwErrorSafe(new UnreachableCaseError(type, `Unsuported series type: ${String(type)}`));
      return null;
  }
};

const MetaValue = ({ format, value }: StrategyReportPeriodMetaInfo) => {
  // `Number('')` is 0: an empty text is not a number.
  const number = Number.parseFloat(value);
  switch (format) {
    case 'CurrencyDelta':
      return <NumberDelta value={number} displayText={dollarMagnitude(number)} />;
    case 'PercentDelta':
      return <NumberDelta value={number} displayText={percentMagnitude(number)} />;
    case 'PlainText':
      return <Figure>{value}</Figure>;
    default:
      throwErrorSafe(new UnreachableCaseError(format, `Unsuported info format: ${String(format)}`));
      return null;
  }
};

export const UniChartHeaderPeriodMetaCellItem = ({ info }: { info: StrategyReportPeriodMetaInfo }) => {
  const label = <VelorText.BodyTwo color="text.secondary">{info.label}</VelorText.BodyTwo>;
  return (
    <Cell>
      {info.moreInfo ? <PressableInfo info={info.moreInfo}>{label}</PressableInfo> : label}
      <MetaValue {...info} />
    </Cell>
  );
};

interface DividedProps<Item> {
  items: readonly Item[];
  draw: (item: Item) => ReactNode;
}

const Divided = <Item,>({ items, draw }: DividedProps<Item>) =>
  items.map((item, index) => (
    <Fragment key={index}>
      {index > 0 && <Divider />}
      {draw(item)}
    </Fragment>
  ));

const PeriodMeta = ({ info, legalAssumptions }: StrategyReportPeriodMeta) => (
  <>
    <Divider verticalSpacing={6} />
    <Divided items={info} draw={(line) => <UniChartHeaderPeriodMetaCellItem info={line} />} />
    {legalAssumptions && (
      <>
        <Spacer.V spacing={6} />
        <View style={styles.atEnd}>
          <PressableInfo info={legalAssumptions} showIcon={false}>
            <VelorText.BodyTwo color="text.secondary">
              <VelorUnderline vdlColor="text.secondary">See Assumptions</VelorUnderline>
            </VelorText.BodyTwo>
          </PressableInfo>
        </View>
      </>
    )}
    <Spacer.V spacing={4} />
  </>
);

type BreakdownProps = OfStrategy & { series?: readonly UniChartSeries[]; periodMeta?: StrategyReportPeriodMeta };

/** Breakdown of a balance. */
export const UniChartBreakdown = ({ series = [], periodMeta, ...ofStrategy }: BreakdownProps) => (
  <>
    <VelorText.Heading3>Your Performance</VelorText.Heading3>
    <Spacer.V spacing={6} />
    <VelorText.SubtitleTwo color="text.secondary">Breakdown</VelorText.SubtitleTwo>
    <Divided
      items={series.filter(({ type }) => type !== 'previous_close')}
      draw={(line) => <UniChartHeaderSeriesCellItem series={line} {...ofStrategy} />}
    />
    {periodMeta && <PeriodMeta {...periodMeta} />}
  </>
);

const styles = StyleSheet.create({
  cell: { minHeight: 52 },
  figure: { fontVariant: ['tabular-nums'] },
  atEnd: { alignItems: 'flex-end' },
});
