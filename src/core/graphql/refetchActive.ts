import type { QueryName } from '../../graphql/generated/query-names';
import { graphQLClient } from './client';
import { renewOpenQueries } from './links/renew';

/** Refetches the named queries that a mounted component watches. */
export const refetchActive = async (...names: QueryName[]) => {
  renewOpenQueries();
  const wanted = new Set<string | undefined>(names);
  const queries = [...graphQLClient.getObservableQueries('active')].filter(({ queryName }) => wanted.has(queryName));
  await Promise.all(queries.map((query) => query.refetch().retain()));
};
