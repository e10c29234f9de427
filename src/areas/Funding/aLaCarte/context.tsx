import { createContext, type PropsWithChildren, useContext } from 'react';

import type { ValidationProps } from '../shared/amount/rules';
import { type StrategyGrouping, useALaCarteAssets, useALaCarteStrategyGroupings } from './groupings';
import { type SetStrategyAmounts, type StrategyAmount, useSetStrategyAmount } from './strategyAmounts';
import { type StrategyTyping, useStrategyTyping } from './useStrategyTyping';

type Given = Pick<
  ValidationProps,
  'accountId' | 'context' | 'sourceType' | 'isRecurring' | 'contributionYear' | 'fundingType'
> & {
  strategyAmounts: StrategyAmount[];
  /** Dollars still to allocate: the first amount of a strategy that has none. */
  left: number;
};

type ALaCarteContextValue = Given & {
  availableAssets: StrategyGrouping[];
  availableStrategyGroupings: StrategyGrouping[];
  setStrategyAmount: (strategyKey: string, amount: number) => void;
  typing: StrategyTyping;
};

const ALaCarteContext = createContext<ALaCarteContextValue>({
  accountId: '',
  context: 'investment',
  strategyAmounts: [],
  left: 0,
  availableAssets: [],
  availableStrategyGroupings: [],
  setStrategyAmount: () => {},
  typing: { of: () => undefined, start: () => {}, keep: () => {}, end: () => {} },
});

export const useALaCarte = () => useContext(ALaCarteContext);

export type ALaCarteProviderProps = PropsWithChildren<Given & { setStrategyAmounts: SetStrategyAmounts }>;

/** Gives the rows of the list the amounts, and a way to change them. */
export const ALaCarteProvider = ({ setStrategyAmounts, children, ...given }: ALaCarteProviderProps) => {
  const { accountId, sourceType } = given;
  const value = {
    ...given,
    availableAssets: useALaCarteAssets(accountId, sourceType),
    availableStrategyGroupings: useALaCarteStrategyGroupings(accountId, sourceType),
    setStrategyAmount: useSetStrategyAmount(setStrategyAmounts),
    typing: useStrategyTyping(),
  };
  return <ALaCarteContext value={value}>{children}</ALaCarteContext>;
};
