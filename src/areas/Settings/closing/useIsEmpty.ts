import { useEffect, useState } from 'react';

import { useAccountsQuery } from '../../../graphql/generated/operations';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import { useAssetTypes } from '../../Holdings/shared/useAssetTypes';
import { isSurelyEmpty } from './isEmpty';

const MAX_WAIT = 10_000;

/** Whether an account is certainly empty, based on two responses requested since the page opened. */
export const useIsEmpty = (accountId: string) => {
  const types = useAssetTypes({ period: 'oneDay', accountId });
  const accounts = useAccountsQuery({ fetchPolicy: 'network-only' });
  useRefreshOnReturn(accounts.refetch);

  const [isTimedOut, setIsTimedOut] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsTimedOut(true), MAX_WAIT);
    return () => clearTimeout(timer);
  }, []);

  const isKnown = !accounts.loading && !accounts.error;
  const account = accounts.data?.user?.accounts?.find((one) => one?.accountId === accountId) ?? undefined;
  return {
    isLoading: !isTimedOut && (types.loading || accounts.loading),
    isEmpty: isKnown && isSurelyEmpty(types, account),
  };
};
