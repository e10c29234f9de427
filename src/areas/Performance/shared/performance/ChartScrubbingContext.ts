import { createContext, useContext } from 'react';

/** Called with true when scrubbing starts and with false when it ends. The page must not scroll in between. */
export const ChartScrubbingContext = createContext<((isScrubbing: boolean) => void) | undefined>(undefined);

export const useChartScrubbing = () => {
  const setScrubbing = useContext(ChartScrubbingContext);
  if (!setScrubbing) throw new Error('useScrollEnabled must be used within a ScrollContext');
  return setScrubbing;
};
