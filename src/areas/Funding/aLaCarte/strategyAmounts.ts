import { useCallback } from 'react';

export type StrategyAmount = { strategyKey: string; amount: number };

type Change = (amounts: StrategyAmount[]) => StrategyAmount[];

export type SetStrategyAmounts = (next: StrategyAmount[] | Change) => void;

/** Changes an amount in place. An amount of 0 removes the strategy. */
const withAmount =
  (strategyKey: string, amount: number): Change =>
  (amounts) => {
    if (!(amount > 0)) return amounts.filter((entry) => entry.strategyKey !== strategyKey);
    const changed = { strategyKey, amount };
    return amounts.some((entry) => entry.strategyKey === strategyKey)
      ? amounts.map((entry) => (entry.strategyKey === strategyKey ? changed : entry))
      : [...amounts, changed];
  };

export const useSetStrategyAmount = (setStrategyAmounts: SetStrategyAmounts) =>
  useCallback(
    (strategyKey: string, amount: number) => setStrategyAmounts(withAmount(strategyKey, amount)),
    [setStrategyAmounts],
  );
