import { graphQLClient } from './client';

const watched = (names: string[]) =>
  [...graphQLClient.getObservableQueries('active')].filter(({ queryName = '' }) => names.includes(queryName));

/** Refetches the queries with these names that are used on open screens. */
export const refetchActive = async (...names: string[]) => {
  await Promise.all(watched(names).map((query) => query.refetch().retain()));
};
