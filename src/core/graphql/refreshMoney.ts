import type { ObservableQuery, OperationVariables, TypedDocumentNode } from '@apollo/client';

import { logFailure } from '../store/logFailure';
import { beginBalanceRefresh, isBalance } from './balances';
import { graphQLClient } from './client';
import { renewOpenQueries } from './links/renew';

/** Clears the cache except for data of open pages, which stays visible until the refetch ends. */
const clearClosedPages = () => {
  const { cache } = graphQLClient;
  const shown = [...graphQLClient.getObservableQueries('active')].flatMap(({ query, variables }) => {
    const document = { query: query as TypedDocumentNode<unknown, OperationVariables>, variables };
    const data = cache.readQuery(document);
    return data === null ? [] : [{ ...document, data, broadcast: false }];
  });
  // `restore` would be simpler, but it also clears the shown data of queries that bypass the cache.
  for (const id of Object.keys(cache.extract() as object)) cache.evict({ id, broadcast: false });
  for (const answer of shown) cache.writeQuery(answer);
};

/** `retain` finishes the request even if the page closes: its successor may read the cached data. */
const refetch = (query: ObservableQuery) =>
  logFailure(query.refetch().retain(), `Refreshing ${query.queryName} failed`);

/** Call after money has moved: refetches open pages now, and all others when they are next opened. */
export const refreshMoney = async () => {
  const showBalances = beginBalanceRefresh();
  clearClosedPages();
  renewOpenQueries();
  const shown = [...graphQLClient.getObservableQueries('active')];
  const balances = Promise.all(shown.filter(({ queryName }) => isBalance(queryName)).map(refetch)).then(showBalances);
  await Promise.all([balances, ...shown.filter(({ queryName }) => !isBalance(queryName)).map(refetch)]);
};
