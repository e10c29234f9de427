import { usePageMemory } from '../../../navigation/pageMemory';

type Memory = { open?: { strategyKey: string; amount: number } };

const begin = (): Memory => ({});

/** The strategy whose amount is being typed: its drawer is open again after an unlock, with what was typed. */
export const useStrategyTyping = () => {
  const [{ open }, remember, read] = usePageMemory(begin, { key: 'strategy amount' });
  return {
    /** Where its drawer begins; undefined while it is closed. */
    of: (strategyKey: string) => (open?.strategyKey === strategyKey ? open.amount : undefined),
    start: (strategyKey: string, amount: number) => remember({ open: { strategyKey, amount } }),
    keep: (strategyKey: string, amount: number) => {
      if (read().open?.strategyKey === strategyKey) remember({ open: { strategyKey, amount } });
    },
    end: () => remember({ open: undefined }),
  };
};

export type StrategyTyping = ReturnType<typeof useStrategyTyping>;
