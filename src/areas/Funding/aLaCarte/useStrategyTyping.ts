import { usePageMemory } from '../../../navigation/pageMemory';

type Memory = { open?: { strategyKey: string; amount: number } };

const begin = (): Memory => ({});

/** Remembers the open amount drawer and what was typed, so that both are back after an unlock. */
export const useStrategyTyping = () => {
  const [{ open }, remember, read] = usePageMemory(begin, { key: 'strategy amount' });
  return {
    /** Initial amount of the strategy's drawer; undefined while it is closed. */
    of: (strategyKey: string) => (open?.strategyKey === strategyKey ? open.amount : undefined),
    start: (strategyKey: string, amount: number) => remember({ open: { strategyKey, amount } }),
    keep: (strategyKey: string, amount: number) => {
      if (read().open?.strategyKey === strategyKey) remember({ open: { strategyKey, amount } });
    },
    end: () => remember({ open: undefined }),
  };
};

export type StrategyTyping = ReturnType<typeof useStrategyTyping>;
