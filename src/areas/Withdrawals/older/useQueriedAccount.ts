import { useSelector } from '../../../core/store/hooks';
import { useAccountQuery } from '../../../graphql/generated/operations';
import { withdrawal } from './withdrawal';

/** Loads the source account. Known values stay on screen during a refresh. */
export const useQueriedAccount = () => {
  const accountId = useSelector((state) => withdrawal.getSelectedAccountId(state)) ?? '';
  const { data, error } = useAccountQuery({
    variables: { accountId },
    skip: !accountId,
    fetchPolicy: 'cache-and-network',
  });
  return { account: data?.account, error: data ? undefined : error, isLoading: Boolean(accountId) && !data && !error };
};
