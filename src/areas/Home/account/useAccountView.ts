import { useCallback } from 'react';

import { graphql } from '../../../graphql/generated/typed';
import { useQuery } from '../../../graphql/hooks';
import { useRetryWhileFailing } from '../useRetryWhileFailing';

export const BlendedHomeAccountViewCoreQuery = graphql(`
  query BlendedHomeAccountViewCore($accountId: String!, $accountCapitalOptions: AccountCapitalOptions) {
    account(accountId: $accountId) {
      id
      accountId
      accountLabel
      accountType
    }
    ...BlendedHomeAccountViewCapitalOverviewBalance_QueryFragment
    ...BlendedHomeAccountViewRolloverEntrypoint_QueryFragment
    ...BlendedHomeAccountViewRetirementActivity_QueryFragment
    ...BlendedHomeAccountViewRecentTransactions_QueryFragment
    ...BlendedHomeAccountViewAssetsList_QueryFragment
  }
`);

export const BlendedHomeAccountViewPerformanceQuery = graphql(`
  query BlendedHomeAccountViewPerformance($accountId: String!) {
    ...BlendedHomeAccountViewCapitalOverviewPerformance_QueryFragment
    ...BlendedHomeAccountViewAssetsListPerformance_QueryFragment
    ...StrategyReports_QueryFragment
  }
`);

const accountCapitalOptions = { includeUnfundedStrategies: true };

/** Queries behind the page of an account, retried while they fail. */
export const useAccountView = (accountId: string) => {
  const skip = !accountId;
  const core = useQuery(BlendedHomeAccountViewCoreQuery, {
    variables: { accountId, accountCapitalOptions },
    skip,
    // With the default, a refetch ignores the total that the home's own query has already loaded.
    nextFetchPolicy: 'cache-and-network',
  });
  // The home keeps the balances up to date, but knows no changes of single strategies.
  const performance = useQuery(BlendedHomeAccountViewPerformanceQuery, {
    variables: { accountId },
    skip,
    fetchPolicy: 'cache-and-network',
  });

  const { refetch: refetchCore } = core;
  const { refetch: refetchPerformance } = performance;
  const refetch = useCallback(
    () => Promise.allSettled([refetchCore(), refetchPerformance()]),
    [refetchCore, refetchPerformance],
  );

  const hasNoAccount = skip || (core.data !== undefined && !core.data.account);
  const hasFailed = Boolean(core.error ?? performance.error);
  useRetryWhileFailing((hasNoAccount || hasFailed) && !skip, refetch);
  // Keep the current data when a refresh fails.
  const isMissing = hasFailed && !(core.data && performance.data);
  return { core: core.data, performance: performance.data, isFailing: hasNoAccount || isMissing, refetch };
};
