import { useEffect, useState, useSyncExternalStore } from 'react';

/** How long each fund is in the middle. */
const PERIOD = 4000;

const createCycle = () => {
  const listeners = new Set<() => void>();
  let passed = 0;
  return {
    step: () => {
      passed += 1;
      for (const tell of listeners) tell();
    },
    getPassed: () => passed,
    subscribe: (tell: () => void) => {
      listeners.add(tell);
      return () => void listeners.delete(tell);
    },
  };
};

export type YieldCycle = ReturnType<typeof createCycle>;

/** One count for icons and figure. It stands still while nobody can see them, and draws nothing else anew. */
export const useYieldCycle = (isMoving: boolean): YieldCycle => {
  const [cycle] = useState(createCycle);
  useEffect(() => {
    if (!isMoving) return undefined;
    const timer = setInterval(cycle.step, PERIOD);
    return () => clearInterval(timer);
  }, [cycle, isMoving]);
  return cycle;
};

/** How many funds have passed the middle. */
export const usePassed = ({ subscribe, getPassed }: YieldCycle) => useSyncExternalStore(subscribe, getPassed);
