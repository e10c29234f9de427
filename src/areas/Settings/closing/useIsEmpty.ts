import { useEffect, useState } from 'react';

import { useAccountsQuery } from '../../../graphql/generated/operations';
import { useRefreshOnReturn } from '../../../navigation/useRefreshOnReturn';
import { useAssetTypes } from '../../Holdings/shared/useAssetTypes';
import { isSurelyEmpty } from './isEmpty';

const PATIENCE = 10_000;

/** Whether an account is known to have nothing in it, by two answers that the service has given since the page opened. */
export const useIsEmpty = (accountId: string) => {
  const types = useAssetTypes({ period: 'oneDay', accountId });
  const accounts = useAccountsQuery({ fetchPolicy: 'network-only' });
  useRefreshOnReturn(accounts.refetch);

  const [isTooLate, setIsTooLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsTooLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  const isKnown = !accounts.loading && !accounts.error;
  const account = accounts.data?.user?.accounts?.find((one) => one?.accountId === accountId) ?? undefined;
  return {
    isLoading: !isTooLate && (types.loading || accounts.loading),
    isEmpty: isKnown && isSurelyEmpty(types, account),
  };
};
