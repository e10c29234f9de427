import { createContext, type PropsWithChildren, useContext, useState, useSyncExternalStore } from 'react';

import { createCurrentRow, type CurrentRow } from '../../kit/currentRow';

const CurrentRowContext = createContext<CurrentRow | undefined>(undefined);

const noSubscription = () => () => {};
const noRow = () => undefined;

/** Lets a chart and what stands around it share the row that is scrubbed, or else the latest. */
export const PerformanceChartProvider = ({ children }: PropsWithChildren) => {
  const [currentRow] = useState(createCurrentRow);
  return <CurrentRowContext value={currentRow}>{children}</CurrentRowContext>;
};

export const usePerformanceRow = () => {
  const currentRow = useContext(CurrentRowContext);
  return useSyncExternalStore(currentRow?.subscribe ?? noSubscription, currentRow?.get ?? noRow);
};

/** Doesn't draw its component anew when the row changes. */
export const useSetPerformanceRow = () => {
  const currentRow = useContext(CurrentRowContext);
  if (!currentRow) throw new Error('useSetPerformanceRow must be used within a PerformanceChartProvider');
  return currentRow.set;
};
