import { createContext, type PropsWithChildren, useContext, useMemo } from 'react';

import type { ValidationProps } from '../shared/amount/rules';
import { type StrategyGrouping, useALaCarteAssets, useALaCarteStrategyGroupings } from './groupings';
import { type SetStrategyAmounts, type StrategyAmount, useSetStrategyAmount } from '../shared/strategyAmounts';

type Given = Pick<ValidationProps, 'accountId' | 'sourceType' | 'contributionYear' | 'fundingType'> & {
  context: ValidationProps['context'] | '';
  strategyAmounts: StrategyAmount[];
};

type ALaCarteContextValue = Given & {
  availableAssets: StrategyGrouping[];
  availableStrategyGroupings: StrategyGrouping[];
  setStrategyAmount: (strategyKey: string, amount: number) => void;
};

const ALaCarteContext = createContext<ALaCarteContextValue>({
  accountId: '',
  context: '',
  strategyAmounts: [],
  availableAssets: [],
  availableStrategyGroupings: [],
  setStrategyAmount: () => {},
});

export const useALaCarte = () => useContext(ALaCarteContext);

export type ALaCarteProviderProps = PropsWithChildren<Given & { setStrategyAmounts: SetStrategyAmounts }>;

/** What all rows of the list read, and how they change an amount. */
export const ALaCarteProvider = ({ setStrategyAmounts, children, ...given }: ALaCarteProviderProps) => {
  const { accountId, context, strategyAmounts, sourceType, contributionYear, fundingType } = given;
  const availableAssets = useALaCarteAssets(accountId, sourceType);
  const availableStrategyGroupings = useALaCarteStrategyGroupings(accountId, sourceType);
  const setStrategyAmount = useSetStrategyAmount(setStrategyAmounts);
  const value = useMemo(
    () => ({
      accountId,
      context,
      strategyAmounts,
      sourceType,
      contributionYear,
      fundingType,
      availableAssets,
      availableStrategyGroupings,
      setStrategyAmount,
    }),
    [
      accountId,
      context,
      strategyAmounts,
      sourceType,
      contributionYear,
      fundingType,
      availableAssets,
      availableStrategyGroupings,
      setStrategyAmount,
    ],
  );
  return <ALaCarteContext value={value}>{children}</ALaCarteContext>;
};
