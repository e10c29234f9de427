import { linePath } from '../../kit/Line';
import { type LinearScale, toPixels, toValue } from '../../kit/linearScale';
import { getPrimarySeries, type UniChartSeries } from '../data/series';
import { simplifyLinePath } from '../data/simplifyLinePath';
import type { ChartSizes } from './geometry';

type Sizes = Pick<ChartSizes, 'finalChartWidth' | 'labelColumn' | 'plotHeight' | 'gridSquareSize'>;

/** The scale starts and ends at a multiple of this. */
const STEP = 8;

/** Scales of a chart; undefined if there is no line. */
export const makeScales = (series: readonly UniChartSeries[], sizes: Sizes) => {
  const primary = getPrimarySeries(series);
  if (!primary?.data.length) return undefined;
  const points = series.flatMap(({ data }) => data);
  const low = primary.min ?? Math.min(...points.map(({ y0 }) => y0));
  const high = primary.max ?? Math.max(...points.map(({ y }) => y));
  const { gridSquareSize, plotHeight } = sizes;
  const x: LinearScale = {
    domain: [0, Math.max(0, primary.data.length - 1)],
    range: [0, sizes.finalChartWidth - sizes.labelColumn - 1],
  };
  const y: LinearScale = {
    domain: [Math.floor(low / STEP) * STEP, Math.ceil(high / STEP) * STEP],
    range: [plotHeight - gridSquareSize / 2, gridSquareSize / 2],
  };
  return { x, y };
};

export type Scales = NonNullable<ReturnType<typeof makeScales>>;

export const seriesPath = ({ data, curve }: UniChartSeries, { x, y }: Scales) => {
  const values = data.map((point) => point.y);
  return curve === 'step' ? simplifyLinePath(linePath(values, x, y, 'step')) : linePath(values, x, y, 'straight');
};

/** Index of the point at or left of a position in the plot. */
export const indexAt = (position: number, x: LinearScale) => {
  'worklet';
  return Math.min(Math.max(0, Math.floor(toValue(x, position))), x.domain[1]);
};

/** Height of the line at a position in the plot. */
export const heightAt = (position: number, values: readonly number[], { x, y }: Scales) => {
  'worklet';
  if (position < 0) return 0;
  const index = indexAt(position, x);
  const value = values[index] ?? 0;
  const next = values[index + 1] ?? value;
  return toPixels(y, value + (toValue(x, position) - index) * (next - value));
};
