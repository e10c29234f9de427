import { AccountsDocument, type UserAccountFieldsFragment, useAccountsQuery } from '../../graphql/generated/operations';
import { graphQLClient } from '../graphql/client';

/** Brings the accounts into the cache, where screens then find them. */
export const primeAccounts = async () => {
  await graphQLClient.query({ query: AccountsDocument });
};

export const getTotalAccountValue = (account: UserAccountFieldsFragment) => account.accountCapital?.total;

/** Gives a function that finds an account by its id. */
export const useGetCoreAccount = () => {
  const accounts = useAccountsQuery().data?.user?.accounts;
  return {
    getCoreAccount: (accountId: string) => accounts?.find((account) => account?.accountId === accountId) ?? null,
  };
};
