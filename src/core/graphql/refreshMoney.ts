import type { ObservableQuery, OperationVariables, TypedDocumentNode } from '@apollo/client';

import { retryUntilAnswered } from '../retryUntilAnswered';
import { logFailure } from '../store/logFailure';
import { beginBalanceRefresh, isAmount, isBalance } from './balances';
import { graphQLClient } from './client';
import { renewOpenQueries } from './links/renew';

const openQueries = () => [...graphQLClient.getObservableQueries('active')];

/** Clears the cache except for data of open pages, which stays visible until the refetch ends. */
const clearClosedPages = () => {
  const { cache } = graphQLClient;
  const shown = openQueries().flatMap(({ query, variables }) => {
    const document = { query: query as TypedDocumentNode<unknown, OperationVariables>, variables };
    const data = cache.readQuery(document);
    return data === null ? [] : [{ ...document, data, broadcast: false }];
  });
  // `restore` would be simpler, but it also clears the shown data of queries that bypass the cache.
  for (const id of Object.keys(cache.extract() as object)) cache.evict({ id, broadcast: false });
  for (const answer of shown) cache.writeQuery(answer);
};

/** `retain` finishes the request even if the page closes: its successor may read the cached data. */
const load = (query: ObservableQuery) => query.refetch().retain();
const refetch = (query: ObservableQuery) => logFailure(load(query), `Refreshing ${query.queryName} failed`);

/** Refetches the home's balances, and removes those of closed pages. Rejects if an amount could not be loaded. */
const refetchBalances = () => {
  clearClosedPages();
  renewOpenQueries();
  const balances = openQueries().filter(({ queryName }) => isBalance(queryName));
  return Promise.all(balances.map((query) => (isAmount(query.queryName) ? load(query) : refetch(query))));
};

/** Call after money has moved: refetches open pages now, and all others when they are next opened. */
export const refreshMoney = async () => {
  const { isHidden, show } = beginBalanceRefresh();
  const balances = refetchBalances().then(show);
  balances.catch(() => retryUntilAnswered(isHidden, () => refetchBalances().then(show)));
  const others = openQueries().filter(({ queryName }) => !isBalance(queryName));
  await Promise.all([logFailure(balances, 'Refreshing the balances failed'), ...others.map(refetch)]);
};
