import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Row } from '../../../../design/foundations/layout/Layout';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { LoaderBox } from '../../../../design/widgets/loading/LoaderBox';
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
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

interface ComparisonCellProps {
  benchmarkData?: BenchmarkData;
  /** Reverses the order, so that the two sparklines of a row face each other. */
  mirror?: boolean;
  skeleton?: boolean;
}

const ComparisonCell = ({ benchmarkData, mirror = false, skeleton = false }: ComparisonCellProps) => {
  const { name, percentChange, sparkline } = getFragmentData(ComparisonCell_BenchmarkData, benchmarkData) ?? {};
  // Random width of the placeholder, because names differ in length.
  const [width] = useState(() => 56 + Math.floor(Math.random() * 27));
  return (
    <View style={[styles.cell, mirror && styles.atEnd]}>
      {skeleton ? (
        <LoaderBox animated style={[styles.name, { width }]} />
      ) : (
        <VelorText.BodyTwo color={mirror ? 'text.secondary' : 'text.primary'} numberOfLines={1} style={styles.name}>
          {name}
        </VelorText.BodyTwo>
      )}
      <Spacer.V spacing={2} />
      <View style={[styles.line, mirror && styles.mirrored]}>
        {skeleton ? (
          <>
            <LoaderBox animated style={styles.skeletonPill} />
            <LoaderBox animated style={styles.skeletonLine} />
          </>
        ) : (
          <>
            <PercentChangePill percent={percentChange ?? 0} />
            <Sparkline sparkline={{ points: sparkline?.points ?? [] }} />
          </>
        )}
      </View>
    </View>
  );
};

interface ComparisonRowProps {
  strategy?: BenchmarkData;
  benchmark?: BenchmarkData;
  /** Shows a placeholder while the row loads. */
  skeleton?: boolean;
}

/** Row with a strategy at the left and its benchmark at the right. */
export const ComparisonRow = ({ strategy, benchmark, skeleton }: ComparisonRowProps) => (
  <Row style={styles.row}>
    <ComparisonCell benchmarkData={strategy} skeleton={skeleton} />
    <Spacer.H spacing={4} />
    <ComparisonCell benchmarkData={benchmark} mirror skeleton={skeleton} />
  </Row>
);

const styles = StyleSheet.create({
  row: { paddingVertical: 20 },
  cell: { flex: 1 },
  name: { minHeight: 21 },
  atEnd: { alignItems: 'flex-end' },
  line: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', width: '100%', height: 32 },
  mirrored: { flexDirection: 'row-reverse' },
  skeletonPill: { width: 54, height: 26 },
  skeletonLine: { width: 50, height: '100%' },
});
