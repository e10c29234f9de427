import type { PerformanceRow } from '../shared/data/performanceRow';

/** The row that a chart's header tells of. Only what reads it is drawn anew when the finger moves on. */
export const createCurrentRow = () => {
  let current: PerformanceRow | undefined;
  const listeners = new Set<() => void>();
  return {
    get: () => current,
    set: (row: PerformanceRow | undefined) => {
      if (row === current) return;
      current = row;
      for (const listener of listeners) listener();
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
};

export type CurrentRow = ReturnType<typeof createCurrentRow>;
