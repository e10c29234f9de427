import { useStrategyReports2Query } from '../../../../graphql/generated/operations';

/** Strategies that depend on the investing style. */
const following = new Set([
  'corestone',
  'uplands',
  'farwater',
  'coinvault',
  'velor-treasury',
  'velor-passive',
  'steadyline',
]);

/** Whether a new style may cause sales. True unless a fresh response shows that no such strategy is held. */
export const useShowConfirmationAlert = (accountId = '') => {
  const { data, error } = useStrategyReports2Query({ variables: { accountId }, fetchPolicy: 'network-only' });
  const reports: { strategyKey: string; value: number }[] | undefined = data?.strategyReports2;
  if (error || !reports) return true;
  return reports.some(({ strategyKey, value }) => value > 0 && following.has(strategyKey));
};
