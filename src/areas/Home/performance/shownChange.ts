import { numberFormat } from '../../../core/format/numberFormat';
import { useBlendedHomeCapitalOverviewContext } from './displayPreference';

interface PerformancePeriod {
  label?: string | null;
  periodKey?: string | null;
  /** A ratio: 0.05 is 5 %. */
  percentPerformance?: number | null;
  dollarChangePerformance?: number | null;
}

export type Periods = readonly (PerformancePeriod | null)[] | null | undefined;

export type Direction = 'up' | 'down';

const findPeriod = (periods: Periods, periodKey: string) =>
  periods?.find((period) => period?.periodKey === periodKey) ?? periods?.find((period) => period?.periodKey === 'all');

/**
 * Direction of the arrow. With deposits, dollars can grow while the investments lose, or the other way round: with a
 * percentage on screen, the arrow follows the percentage.
 */
export const directionOf = (period: PerformancePeriod, unit: string): Direction | undefined => {
  const percent = Math.sign(period.percentPerformance ?? 0);
  const dollars = Math.sign(period.dollarChangePerformance ?? 0);
  const sign = unit === 'PERCENT' && percent * dollars < 0 ? percent : dollars;
  return sign > 0 ? 'up' : sign < 0 ? 'down' : undefined;
};

const magnitudeOf = (period: PerformancePeriod, unit: string) =>
  unit === 'PERCENT'
    ? numberFormat.formatAsPercent(Math.abs(period.percentPerformance ?? 0), 2, false)
    : numberFormat.formatAsDollars(Math.abs(period.dollarChangePerformance ?? 0), 2);

/** The change in the preferred unit, over the preferred period or otherwise over all time. */
export const useShownChange = (periods: Periods) => {
  const { periodKey, unit } = useBlendedHomeCapitalOverviewContext();
  const period = findPeriod(periods, periodKey);
  return period && { period, direction: directionOf(period, unit), magnitude: magnitudeOf(period, unit) };
};
