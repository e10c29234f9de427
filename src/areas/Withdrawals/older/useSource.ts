import { shallowEqual } from 'react-redux';

import { useSelector } from '../../../core/store/hooks';
import type { StoreState } from '../../../core/store/types';
import { withdrawableOf } from './amounts';
import type { QueriedAccount } from './Choices';
import { useQueriedAccount } from './useQueriedAccount';
import { withdrawal } from './withdrawal';

/** Source with its limits. Undefined while the account's minimums are unknown. */
const readSource = (state: StoreState, account?: QueriedAccount | null) => {
  if (!account) return undefined;
  const strategyValue = withdrawal.getStrategyValue(state, account);
  try {
    const source = withdrawal.getSource(state, strategyValue);
    const minimum = withdrawal.getMinimumWithdrawal(state, { strategyValue });
    return { ...source, minimum, withdrawable: withdrawableOf(source) };
  } catch {
    return undefined;
  }
};

/** Source of the withdrawal, with its current value. */
export const useSource = () => {
  const { account, error, isLoading } = useQueriedAccount();
  const source = useSelector((state) => readSource(state, account), shallowEqual);
  const label = useSelector((state) => withdrawal.getSourceLabel(state, account));
  return { account, error, isLoading, label, source };
};
