import { useMemo } from 'react';

import { admin } from '../../../core/accounts/admin';
import { generalAccountIdSelector } from '../../../core/store/accountSelectors';
import { useSelector } from '../../../core/store/hooks';
import { useAssetTypesQuery, useStrategyReports2Query } from '../../../graphql/generated/operations';
import { usePreloadedStrategies } from '../../Strategy/shared/usePreloadedStrategies';
import { type StrategyReport, summarize } from './assetTypes';

interface Options {
  /** A key of the reports' periods, such as "YTD". */
  period: string;
  /** Default: the current account. */
  accountId?: string;
}

/**
 * The investments of an account by their asset types. Amounts are absent until all of them are known, and a total of 0
 * until the service has confirmed it while this page is open.
 */
export const useAssetTypes = ({ period, accountId: given }: Options) => {
  const current = useSelector(generalAccountIdSelector);
  const accountId = given ?? current ?? '';
  const cash = useSelector((state) => admin.getAccount(accountId, state)?.cash);
  const skip = !accountId;
  const types = useAssetTypesQuery({ variables: { accountId }, skip });
  const values = useStrategyReports2Query({ variables: { accountId }, skip, fetchPolicy: 'cache-and-network' });

  const { loading } = values;
  const error = values.error?.message;
  const isConfirmed = !loading && !error;
  const reports = values.data?.strategyReports2 as StrategyReport[] | null | undefined;

  const summary = useMemo(() => {
    if (!types.data) return { assetTypes: [] };
    const known = { assetTypes: types.data.assetTypes, reports: reports ?? undefined, cash, period, loading, error };
    const all = summarize(known);
    return all.value === 0 && !isConfirmed ? summarize({ ...known, reports: undefined }) : all;
  }, [types.data, reports, cash, period, loading, error, isConfirmed]);

  usePreloadedStrategies(
    accountId,
    summary.assetTypes.flatMap(({ strategies }) => strategies),
  );
  return {
    ...summary,
    loading: types.loading || (Boolean(types.data) && loading),
    error: types.error?.message ?? error,
  };
};
