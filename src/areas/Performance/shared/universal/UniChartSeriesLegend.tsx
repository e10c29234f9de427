/*
 * Renders the legend of a chart as a row with one entry per series, each a short line sample
 * beside the series name. The net transfers entry becomes pressable when there is a description
 * for it: it passes its title and text to PressableInfo and reports the tap. It wraps the same
 * plain entry as the others, so both kinds look alike.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { Line, Svg } from 'react-native-svg';

import { Row } from '../../../../design/foundations/layout/Layout';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import type { LineStyle, UniChartSeries } from '../data/series';
import type { ChartText } from './NumberDelta';
import { PressableInfo } from './PressableInfo';
import { useChartAnalytics } from './useChartAnalytics';

interface LegendItemProps {
  label: string;
  /**
   * Spread after the sample's black stroke, so a stroke given here replaces it.
   */
  lineStyle: LineStyle;
  TextComponent?: ChartText;
}

/** Legend entry: a sample of the line, and its name. */
export const UniChartSeriesLegendItem = ({ label, lineStyle, TextComponent = VelorText.Caption }: LegendItemProps) => (
  <Row>
    <Svg width={16} height={16}>
      <Line x1={0} y1={8} x2={16} y2={8} stroke="black" {...lineStyle} />
    </Svg>
    <Spacer.H spacing={2} />
    <TextComponent color="text.secondary">{label}</TextComponent>
  </Row>
);

type NetTransfersLegendItemProps = LegendItemProps & { netTransfersDescription: string; strategyKey: string };

export const UniChartNetTransfersLegendItem = ({
  netTransfersDescription,
  strategyKey,
  ...item
}: NetTransfersLegendItemProps) => {
  // This call has its own scrub flag, separate from that of the chart; only the tap event is used
  // here.
  const { trackChartNetTransfersLegendTap } = useChartAnalytics();
  return (
    <PressableInfo
      info={{ title: item.label, description: netTransfersDescription }}
      afterPress={() => trackChartNetTransfersLegendTap({ strategyKey })}
    >
      <UniChartSeriesLegendItem {...item} />
    </PressableInfo>
  );
};

interface LegendProps {
  series: readonly UniChartSeries[];
  /**
   * Without this text, or with an empty one, the net transfers entry is a plain label that can't
   * be pressed.
   */
  netTransfersDescription?: string;
  strategyKey: string;
}

/**
 * Entries follow the order of the series, with a spacer before each except the first. The type
 * serves as the key, so it must be unique within the series.
 */
export const UniChartPerformanceSeriesLegend = ({ series, netTransfersDescription, strategyKey }: LegendProps) => (
  <Row style={[styles.legend, { backgroundColor: useColor('surface.background') }]}>
    {series.map(({ type, name, style }, index) => (
      <Fragment key={type}>
        {index > 0 && <Spacer.H spacing={6} />}
        {type === 'net_transfers' && netTransfersDescription ? (
          <UniChartNetTransfersLegendItem
            label={name}
            lineStyle={style}
            netTransfersDescription={netTransfersDescription}
            strategyKey={strategyKey}
          />
        ) : (
          <UniChartSeriesLegendItem label={name} lineStyle={style} />
        )}
      </Fragment>
    ))}
  </Row>
);

const styles = StyleSheet.create({ legend: { paddingHorizontal: 12, paddingVertical: 4 } });
