import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { VelorText } from '../../../../design/foundations/text/Text';
import type { PerformanceRow } from '../data/performanceRow';
import { LineChart } from './LineChart';
import { DEFAULT_PRIVACY_DATA } from './privacyData.data';

interface PrivacyChartProps {
  chartRows?: readonly PerformanceRow[];
  caption?: string;
  primaryColor: string;
  width: number;
  height: number;
}

/** Placeholder for a chart without figures. */
export const PrivacyChart = ({ chartRows = DEFAULT_PRIVACY_DATA.data, caption, ...drawing }: PrivacyChartProps) => {
  if (chartRows.length === 0) throw new Error('Privacy Chart requires an array of dummy data points as chartRows!');
  const series = useMemo(() => [{ data: chartRows, useGradient: true }], [chartRows]);
  return (
    <View style={styles.faded}>
      <LineChart {...drawing} series={series} allowHovering={false} />
      {caption ? (
        <View style={styles.foot}>
          <VelorText.Caption centered>{caption}</VelorText.Caption>
        </View>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  faded: { opacity: 0.3 },
  foot: { position: 'absolute', bottom: 0, left: 40, right: 40, alignItems: 'center' },
});
