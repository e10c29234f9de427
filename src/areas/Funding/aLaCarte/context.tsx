import { createContext, type PropsWithChildren, useContext } from 'react';

import type { ValidationProps } from '../shared/amount/rules';
import { type SetStrategyAmounts, type StrategyAmount, useSetStrategyAmount } from '../shared/strategyAmounts';

type Given = Pick<ValidationProps, 'accountId' | 'context' | 'sourceType' | 'contributionYear' | 'fundingType'> & {
  strategyAmounts: StrategyAmount[];
};

type ALaCarteContextValue = Given & { setStrategyAmount: (strategyKey: string, amount: number) => void };

const ALaCarteContext = createContext<ALaCarteContextValue>({
  accountId: '',
  context: 'investment',
  strategyAmounts: [],
  setStrategyAmount: () => {},
});

export const useALaCarte = () => useContext(ALaCarteContext);

export type ALaCarteProviderProps = PropsWithChildren<Given & { setStrategyAmounts: SetStrategyAmounts }>;

/** What all rows of the list read, and how they change an amount. */
export const ALaCarteProvider = ({ setStrategyAmounts, children, ...given }: ALaCarteProviderProps) => {
  const setStrategyAmount = useSetStrategyAmount(setStrategyAmounts);
  return <ALaCarteContext value={{ ...given, setStrategyAmount }}>{children}</ALaCarteContext>;
};
