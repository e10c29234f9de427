/*
 * Builds the event senders of a chart on top of a single track function. The senders keep their
 * identity while track does, and the scrub flag lives in a ref, so it outlasts a new track.
 */
import { useMemo, useRef } from 'react';

import { useTrackEvent } from '../../../../core/analytics/facade';
import type { PeriodKey } from '../data/periods';

interface Chart {
  strategyKey: string;
  chartName?: string;
}

interface ExpandableChart extends Chart {
  expanded?: boolean;
}

/** Sends the analytics events of a chart; scrubbing counts only once. */
export const useChartAnalytics = () => {
  const track = useTrackEvent();
  const hasTrackedScrub = useRef(false);
  return useMemo(() => {
    // Fixes the component id first and takes the properties later. A period change to 'y1' sends
    // 'strategy_balance_chart--tap' with componentId 'period', the period and the strategyKey;
    // chartName goes only into the event name.
    const trackTap =
      <Tapped extends Chart>(componentId: string) =>
      ({ chartName = 'strategy_balance_chart', ...properties }: Tapped) =>
        void track(`${chartName}--tap`, { componentId, ...properties });
    const trackScrub = trackTap<ExpandableChart>('scrub');
    return {
      trackChartTapBalanceHeader: trackTap<ExpandableChart>('balance-header'),
      trackChartPeriodChange: trackTap<ExpandableChart & { period: PeriodKey }>('period'),
      trackChartNetTransfersLegendTap: trackTap<Chart>('net-transfers-legend'),
      trackChartExpanded: trackTap<Chart>('expand'),
      trackChartScrubbingOnce: (chart: ExpandableChart) => {
        if (hasTrackedScrub.current) return;
        // Never reset, so another strategyKey in the same mounted component sends no second scrub
        // event.
        hasTrackedScrub.current = true;
        trackScrub(chart);
      },
    };
  }, [track]);
};
