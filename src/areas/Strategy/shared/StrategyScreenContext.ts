import { createContext, useContext } from 'react';

interface StrategyScreenValue {
  strategyKey: string;
  /** Empty when there is no account. */
  accountId: string;
  /** Undefined until the screen's data has loaded. */
  displayName?: string;
}

/** Strategy and account of the screen, for its sections. */
export const StrategyScreenContext = createContext<StrategyScreenValue | undefined>(undefined);

export const useStrategyScreenContext = () => {
  const value = useContext(StrategyScreenContext);
  if (!value) throw new Error('useStrategyScreenContext must be used within StrategyScreenContext.Provider');
  return value;
};
