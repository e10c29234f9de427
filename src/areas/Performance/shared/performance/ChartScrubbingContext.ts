import { createContext, useContext } from 'react';

/** Told with true when a finger begins to scrub a chart, with false when it ends: the page stands still meanwhile. */
export const ChartScrubbingContext = createContext<((isScrubbing: boolean) => void) | undefined>(undefined);

export const useChartScrubbing = () => {
  const setScrubbing = useContext(ChartScrubbingContext);
  if (!setScrubbing) throw new Error('useScrollEnabled must be used within a ScrollContext');
  return setScrubbing;
};
