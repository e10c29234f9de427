import { graphQLClient } from './client';

const QUERIES = ['HomeScreen', 'HomeNotifications'];

/** Asks again for what the home shows, as far as it is open. With `evict` its older answers are forgotten first. */
export const refreshHomeScreen = async (evict = false) => {
  if (evict) {
    for (const fieldName of ['uiHomeScreen', 'homeNotifications']) {
      graphQLClient.cache.evict({ id: 'ROOT_QUERY', fieldName });
    }
  }
  await graphQLClient.refetchQueries({
    include: 'active',
    onQueryUpdated: ({ queryName = '' }) => QUERIES.includes(queryName),
  });
};
