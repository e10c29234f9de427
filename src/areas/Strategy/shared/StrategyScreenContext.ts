import { createContext, useContext } from 'react';

interface StrategyScreenValue {
  strategyKey: string;
  /** Empty when there is no account. */
  accountId: string;
  /** Absent until the screen's data is there. */
  displayName?: string;
}

/** Tells the sections of a strategy's screen whose they are. */
export const StrategyScreenContext = createContext<StrategyScreenValue | undefined>(undefined);

export const useStrategyScreenContext = () => {
  const value = useContext(StrategyScreenContext);
  if (!value) throw new Error('useStrategyScreenContext must be used within StrategyScreenContext.Provider');
  return value;
};
