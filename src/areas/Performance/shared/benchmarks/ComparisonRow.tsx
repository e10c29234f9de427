import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { Row } from '../../../../design/foundations/layout/Layout';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { LoaderBox } from '../../../../design/widgets/loading/LoaderBox';
import { PercentChangePill } from './PercentChangePill';
import { Sparkline } from './Sparkline';

export const ComparisonCell_BenchmarkData = graphql(`
  fragment ComparisonCell_BenchmarkData on BenchmarkData {
    name
    percentChange
    sparkline {
      points {
        x
        y
      }
    }
  }
`);

type BenchmarkData = FragmentType<typeof ComparisonCell_BenchmarkData>;

/** In a mirrored cell everything stands the other way round, so that the lines of a row face each other. */
const cellStyles = (mirror?: boolean) =>
  mirror
    ? { cell: [styles.cell, styles.atEnd], line: [styles.line, styles.mirrored] }
    : { cell: styles.cell, line: styles.line };

const ComparisonCell = ({ benchmarkData, mirror }: { benchmarkData: BenchmarkData; mirror?: boolean }) => {
  const { name, percentChange, sparkline } = getFragmentData(ComparisonCell_BenchmarkData, benchmarkData);
  const { cell, line } = cellStyles(mirror);
  return (
    <View style={cell}>
      <VelorText.BodyTwo color={mirror ? 'text.secondary' : 'text.primary'} numberOfLines={1}>
        {name}
      </VelorText.BodyTwo>
      <Spacer.V spacing={2} />
      <View style={line}>
        <PercentChangePill percent={percentChange ?? 0} />
        <Sparkline sparkline={{ points: sparkline?.points ?? [] }} />
      </View>
    </View>
  );
};

const SkeletonCell = ({ mirror }: { mirror?: boolean }) => {
  // Names differ in length.
  const [width] = useState(() => 56 + Math.floor(Math.random() * 27));
  const { cell, line } = cellStyles(mirror);
  return (
    <View style={cell}>
      <LoaderBox animated style={{ width, height: 21 }} />
      <Spacer.V spacing={2} />
      <View style={line}>
        <LoaderBox animated style={styles.skeletonPill} />
        <LoaderBox animated style={styles.skeletonLine} />
      </View>
    </View>
  );
};

/** A strategy at the left, what it is measured by at the right. */
export const ComparisonRow = ({ strategy, benchmark }: { strategy: BenchmarkData; benchmark: BenchmarkData }) => (
  <Row style={styles.row}>
    <ComparisonCell benchmarkData={strategy} />
    <Spacer.H spacing={4} />
    <ComparisonCell benchmarkData={benchmark} mirror />
  </Row>
);

export const SkeletonComparisonRow = () => (
  <Row style={styles.row}>
    <SkeletonCell />
    <Spacer.H spacing={4} />
    <SkeletonCell mirror />
  </Row>
);

const styles = StyleSheet.create({
  row: { paddingVertical: 20 },
  cell: { flex: 1 },
  atEnd: { alignItems: 'flex-end' },
  line: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', width: '100%', height: 32 },
  mirrored: { flexDirection: 'row-reverse' },
  skeletonPill: { width: 54, height: 26 },
  skeletonLine: { width: 50, height: '100%' },
});
