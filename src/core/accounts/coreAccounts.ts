import { AccountsDocument, type UserAccountFieldsFragment, useAccountsQuery } from '../../graphql/generated/operations';
import { graphQLClient } from '../graphql/client';

/** Preloads the accounts into the GraphQL cache. */
export const primeAccounts = async () => {
  await graphQLClient.query({ query: AccountsDocument });
};

export const getTotalAccountValue = (account: UserAccountFieldsFragment) => account.accountCapital?.total;

export const useGetCoreAccount = () => {
  const accounts = useAccountsQuery().data?.user?.accounts;
  return {
    getCoreAccount: (accountId: string) => accounts?.find((account) => account?.accountId === accountId) ?? null,
  };
};
