/*
 * Compares the current and the ideal allocation as two segmented bars above one shared legend,
 * inside the lever frame. Each bar measures its own track first and then turns the asset totals
 * into widths. The legend merges the assets of both bars, so an asset held in both appears once.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { onVisibleLayout } from '../../../../../core/hooks/useOnLayoutMeasurements';
import { Row } from '../../../../../design/foundations/layout/Layout';
import { Spacer } from '../../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../../design/foundations/text/Text';
import { useColor } from '../../../../../design/foundations/theme/colors';
import { type AssetEntry, mergeAssets, segmentWidths } from './assets';
import { LeverView, type LeverViewProps } from './LeverView';

interface Grouping {
  meta: { title: string | null; subtitle: string | null } | null;
  /**
   * Null is treated as an empty list: the title and the bare track still show.
   */
  bar: AssetEntry[] | null;
}

interface AssetSegmentProps {
  width: number;
  color: string | null;
  i: number;
  length: number;
}

/**
 * A lone segment is both first and last, so it is rounded at both ends.
 */
const AssetSegment = ({ width, color, i, length }: AssetSegmentProps) => (
  <View
    style={[{ width, backgroundColor: color ?? undefined }, i === 0 && styles.first, i === length - 1 && styles.last]}
  />
);

const PortfolioGrouping = ({ meta, bar }: Grouping) => {
  // Zero means not measured yet; no segments are drawn until the layout callback delivers a width.
  const [trackWidth, setTrackWidth] = useState(0);
  const assets = bar ?? [];
  // Totals of 60 and 40 on a track of 202 leave 200 after one gap of 2, giving widths of 120 and
  // 80. If the totals add up to zero, every width is 0.
  const widths = trackWidth ? segmentWidths(assets, trackWidth) : [];
  return (
    <>
      <Row.SpaceBetween>
        <VelorText.BodyOne>{meta?.title}</VelorText.BodyOne>
        <VelorText.BodyOne color="text.secondary">{meta?.subtitle}</VelorText.BodyOne>
      </Row.SpaceBetween>
      <Spacer.V spacing={3} />
      <View
        style={[styles.track, { backgroundColor: useColor('surface.divider') }]}
        onLayout={onVisibleLayout(({ width }) => setTrackWidth(width))}
      >
        {widths.map((width, i) => (
          <AssetSegment
            key={assets[i]?.assetKey ?? i}
            width={width}
            color={assets[i]?.color ?? null}
            i={i}
            length={widths.length}
          />
        ))}
      </View>
    </>
  );
};

/**
 * Expects assets with distinct keys, which mergeAssets provides through its Map. With ideal stocks
 * 70 and bonds 30, and current bonds 80 and cash 20, the order is stocks, bonds, cash, and bonds
 * takes its label and colour from the current portfolio.
 */
const ArrayDotKey = ({ assets }: { assets: readonly AssetEntry[] }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.legend}>
    {assets.map(({ assetKey, assetLabel, color }) => (
      <Row key={assetKey}>
        <View style={[styles.dot, { backgroundColor: color ?? undefined }]} />
        <VelorText.BodyTwo color="text.secondary">{assetLabel}</VelorText.BodyTwo>
      </Row>
    ))}
  </ScrollView>
);

/** Drawer with the recommended allocation. */
export const TargetPortfolio = ({
  body,
  current,
  ideal,
  ...view
}: LeverViewProps & Record<'current' | 'ideal', Grouping | null>) => (
  <LeverView
    {...view}
    screenName="WealthPortfolioFutureDiversifyPortfolio"
    flowType="target-portfolio-wealth-calc-flow"
  >
    <Spacer.V spacing={7} />
    {body ? (
      <VelorText.BodyOne color="text.secondary" centered>
        {body}
      </VelorText.BodyOne>
    ) : null}
    <Spacer.V spacing={6} />
    {current && <PortfolioGrouping {...current} />}
    <Spacer.V spacing={6} />
    {ideal && <PortfolioGrouping {...ideal} />}
    <Spacer.V spacing={6} />
    <ArrayDotKey assets={mergeAssets(ideal?.bar ?? [], current?.bar ?? [])} />
    <Spacer.V spacing={8} />
  </LeverView>
);

/**
 * Segments carry no margin: space-between spreads the width that segmentWidths held back, which
 * makes the gaps. The radius of first and last matches the track's.
 */
const styles = StyleSheet.create({
  track: { flexDirection: 'row', justifyContent: 'space-between', height: 16, borderRadius: 3 },
  first: { borderTopLeftRadius: 3, borderBottomLeftRadius: 3 },
  last: { borderTopRightRadius: 3, borderBottomRightRadius: 3 },
  legend: { gap: 16 },
  dot: { width: 10, height: 10, borderRadius: 5, marginRight: 8 },
});
