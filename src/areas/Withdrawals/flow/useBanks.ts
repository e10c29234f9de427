import { AccountBank } from '../../../graphql/typed/funding';
import { useQuery } from '../../../graphql/hooks';

/** The banks that are linked to an account. */
export const useBanks = (accountId?: string) => {
  const { data, loading, error, refetch } = useQuery(AccountBank, {
    variables: { accountId: accountId ?? '' },
    skip: !accountId,
    fetchPolicy: 'cache-and-network',
  });
  return { data: data?.account?.bankAccounts ?? undefined, loading, error, refetch };
};

export type BanksInfo = ReturnType<typeof useBanks>;
