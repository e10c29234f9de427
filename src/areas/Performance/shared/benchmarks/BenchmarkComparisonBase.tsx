/*
 * Shows a box of strategies beside their benchmarks, with a heading, an info button and an as-of
 * date. An empty list is treated as still loading, and that one check picks between placeholder
 * and real rows and decides whether a date loader may appear. Both kinds of row take the same
 * shape of id and element, so a single loop draws them and puts the dividers between.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { Row } from '../../../../design/foundations/layout/Layout';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { useAnimatedArrival } from '../../../../design/widgets/animations/useAnimatedArrival';
import { Divider } from '../../../../design/widgets/basics/Divider';
import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { AsOfDateComponent, AsOfDateLoader } from '../../../Holdings/shared/AsOfDateComponent';
import { BenchmarkInfoDrawer, type HelpInfo } from './BenchmarkInfoDrawer';
import { ComparisonRow } from './ComparisonRow';

/**
 * Selects the id for the row key; the fields of each cell stay behind the cell's own fragment, so
 * this component passes them on without reading them.
 */
export const BenchmarkComparison_StrategyBenchmark = graphql(`
  fragment BenchmarkComparison_StrategyBenchmark on StrategyBenchmark {
    id
    benchmark {
      ...ComparisonCell_BenchmarkData
    }
    strategy {
      name
      ...ComparisonCell_BenchmarkData
    }
  }
`);

type StrategyBenchmark = FragmentType<typeof BenchmarkComparison_StrategyBenchmark>;

interface BenchmarkComparisonProps {
  comparisons: readonly (StrategyBenchmark | null)[];
  helpInfo?: HelpInfo | null;
  asOfDate?: string | null;
  /** Number of placeholder rows while loading. */
  expectedRows?: number;
}

/**
 * The prefixed index gives each placeholder a distinct key.
 */
const makeSkeletons = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: `skeleton:${index}`, row: <ComparisonRow skeleton /> }));

/**
 * Returns a list so that flatMap can drop incomplete entries: a null comparison, or one lacking
 * its id, strategy or benchmark, yields no row. Three comparisons of which one has no benchmark
 * give two rows.
 */
const makeRow = (comparison: StrategyBenchmark | null) => {
  const { id, strategy, benchmark } = getFragmentData(BenchmarkComparison_StrategyBenchmark, comparison) ?? {};
  if (!id || !strategy || !benchmark) return [];
  return [{ id, row: <ComparisonRow strategy={strategy} benchmark={benchmark} /> }];
};

const BenchmarkComparisonBase = ({ comparisons, helpInfo, asOfDate, expectedRows = 3 }: BenchmarkComparisonProps) => {
  // Counts the comparisons received, before makeRow leaves any out.
  const hasRows = comparisons.length > 0;
  useAnimatedArrival(hasRows);
  // Dividers depend on the index in this filtered list, so a dropped entry leaves no stray line.
  // Without a date, the loader shows only while there are no comparisons; after that the date line
  // disappears.
  const rows = hasRows ? comparisons.flatMap(makeRow) : makeSkeletons(expectedRows);
  return (
    <>
      <Row.SpaceBetween>
        <VelorText.SubtitleOne>Your Strategies</VelorText.SubtitleOne>
        <BenchmarkInfoDrawer helpInfo={helpInfo} />
      </Row.SpaceBetween>
      {(asOfDate || !hasRows) && (
        <>
          <Spacer.V spacing={3} />
          {asOfDate ? <AsOfDateComponent date={asOfDate} /> : <AsOfDateLoader />}
        </>
      )}
      <Spacer.V spacing={4} />
      <View style={[styles.box, { borderColor: useColor('surface.divider') }]}>
        <Row.SpaceBetween>
          <VelorText.Caption>Strategy 1 Day</VelorText.Caption>
          <VelorText.Caption>Benchmark 1 Day</VelorText.Caption>
        </Row.SpaceBetween>
        {rows.map(({ id, row }, index) => (
          <Fragment key={id}>
            {index > 0 && <Divider />}
            {row}
          </Fragment>
        ))}
      </View>
    </>
  );
};

export default BenchmarkComparisonBase;

const styles = StyleSheet.create({
  box: { paddingHorizontal: 16, paddingTop: 16, borderWidth: 1, borderRadius: 8 },
});
