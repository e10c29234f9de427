import { accountHooks } from '../../../core/accounts/hooks';
import { useStrategyReports2Query } from '../../../graphql/generated/operations';

/** Strategies in which rewards can be invested. */
const LISTED = ['corestone', 'coinvault', 'uplands', 'farwater'];

type StrategyValue = { strategyKey: string; title: string; value: number };

export type ReferralStrategy = {
  strategyKey: string;
  title: string;
  amount: number;
  /** Share of the account's total, from 0 to 100. */
  percent: number;
  locked: boolean;
};

/** Strategies in the user's individual account in which rewards can be invested. */
export const useReferralStrategies = () => {
  const account = accountHooks.useAccountByType('individual');
  const { data, error, refetch } = useStrategyReports2Query({
    variables: { accountId: account?.accountId ?? '' },
    // Trades since the last load may change the strategies.
    fetchPolicy: 'cache-and-network',
    skip: !account,
  });
  const reports: StrategyValue[] = data?.strategyReports2 ?? [];
  const total = reports.reduce((sum, { value }) => sum + value, account?.cash ?? 0);
  const strategies = reports
    .filter(({ strategyKey }) => LISTED.includes(strategyKey))
    .map(({ strategyKey, title, value }): ReferralStrategy => ({
      strategyKey,
      title,
      amount: value,
      percent: total ? (value / total) * 100 : 0,
      locked: strategyKey === 'coinvault' && account?.cryptoAccess.canAccess !== true,
    }));
  return { strategies, isLoading: Boolean(account) && !data && !error, error: data ? undefined : error, refetch };
};
