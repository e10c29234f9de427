import { useStrategyReports2Query } from '../../../../graphql/generated/operations';

/** The strategies that follow the investing style. */
const following = new Set([
  'corestone',
  'uplands',
  'farwater',
  'coinvault',
  'velor-treasury',
  'velor-passive',
  'steadyline',
]);

/** Whether a new style may lead to sales. Only a fresh answer of the service rules that out. */
export const useShowConfirmationAlert = (accountId = '') => {
  const { data, error } = useStrategyReports2Query({ variables: { accountId }, fetchPolicy: 'network-only' });
  const reports: { strategyKey: string; value: number }[] | undefined = data?.strategyReports2;
  if (error || !reports) return true;
  return reports.some(({ strategyKey, value }) => value > 0 && following.has(strategyKey));
};
