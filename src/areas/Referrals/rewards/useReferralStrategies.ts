import { accountHooks } from '../../../core/accounts/hooks';
import { useStrategyReports2Query } from '../../../graphql/generated/operations';

/** Those in which rewards can be invested. */
const LISTED = ['corestone', 'coinvault', 'uplands', 'farwater'];

type StrategyValue = { strategyKey: string; title: string; value: number };

export type ReferralStrategy = {
  strategyKey: string;
  title: string;
  amount: number;
  /** Of the account's total, from 0 to 100. */
  percent: number;
  locked: boolean;
};

/** What the investor holds in their individual account, and can invest rewards in. */
export const useReferralStrategies = () => {
  const account = accountHooks.useAccountByType('individual');
  const { data, error, refetch } = useStrategyReports2Query({
    variables: { accountId: account?.accountId ?? '' },
    // What was bought at the last close belongs to the choice.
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
