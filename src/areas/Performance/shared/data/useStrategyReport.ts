import { useMemo } from 'react';

import { type FragmentType, getFragmentData, graphql } from '../../../../graphql/generated/typed';
import { BlendedHomeAccountViewPerformanceDocument } from '../../../../graphql/generated/typed/graphql';
import { useQuery } from '../../../../graphql/hooks';
import { parseStrategyReport, type StrategyReport } from './strategyReport';

export const StrategyReports_QueryFragment = graphql(`
  fragment StrategyReports_QueryFragment on Query {
    account(accountId: $accountId) {
      id
      accountCapital {
        id
        strategyCapital {
          id
          strategyKey
          reportsJSON
        }
      }
    }
  }
`);

interface FragmentOfStrategy {
  fragment?: FragmentType<typeof StrategyReports_QueryFragment> | null;
  strategyKey: string;
}

export const getReportFromStrategyReportFragment = ({ fragment, strategyKey }: FragmentOfStrategy) => {
  const capital = getFragmentData(StrategyReports_QueryFragment, fragment)?.account?.accountCapital?.strategyCapital;
  const strategy = capital?.find((entry) => entry?.strategyKey === strategyKey);
  return (strategy && parseStrategyReport(strategy.reportsJSON)) ?? null;
};

interface StrategyReportOptions {
  accountId: string;
  strategyKey: string;
  /** Called after each response, not for cached data or a failure: don't wait for it before drawing. */
  onCompleted?: (report: StrategyReport | null) => void;
}

/**
 * Chart report of one strategy in an account. Shows the cached report at once, and always refetches it, because the
 * market may have closed since. If that fails, the cached report stays.
 */
export const useStrategyReport = ({ accountId, strategyKey, onCompleted }: StrategyReportOptions) => {
  const { data, loading, error, refetch } = useQuery(BlendedHomeAccountViewPerformanceDocument, {
    variables: { accountId },
    fetchPolicy: 'cache-and-network',
    onCompleted:
      onCompleted && ((fragment) => onCompleted(getReportFromStrategyReportFragment({ fragment, strategyKey }))),
  });
  return useMemo(
    () => ({ loading, error, refetch, report: getReportFromStrategyReportFragment({ fragment: data, strategyKey }) }),
    [data, loading, error, refetch, strategyKey],
  );
};
