import { graphQLClient } from './client';

const watched = (names: string[]) =>
  [...graphQLClient.getObservableQueries('active')].filter(({ queryName = '' }) => names.includes(queryName));

/** Fetches the queries with these names again that a screen watches. */
export const refetchActive = async (...names: string[]) => {
  await Promise.all(watched(names).map((query) => query.refetch().retain()));
};
