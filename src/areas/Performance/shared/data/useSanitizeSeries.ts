import { useCallback } from 'react';

import { useColor } from '../../../../design/foundations/theme/colors';
import { makeSeries, type SeriesOptions } from './series';

/** Returns a function that creates the lines of a chart in the colours of the theme. */
export const useSanitizeSeries = () => {
  const accent = useColor('accent.core');
  const netTransfers = useColor('text.primary');
  const previousClose = useColor('text.secondary');
  const sanitizeSeries = useCallback(
    ({ primaryColor, ...options }: SeriesOptions & { primaryColor?: string }) =>
      makeSeries(options, { balance: primaryColor ?? accent, netTransfers, previousClose }),
    [accent, netTransfers, previousClose],
  );
  return { sanitizeSeries };
};
