import { HomeScreenDocument } from '../../graphql/generated/operations';
import { graphQLClient } from './client';
import { refetchActive } from './refetchActive';

/** Loads the home of an account before it is opened. */
export const primeHomeScreenSdui = (accountId: string) =>
  graphQLClient.query({ query: HomeScreenDocument, variables: { accountId } });

/** Asks again for what the home shows, as far as it is open. */
export const refreshHomeScreen = () => refetchActive('HomeScreen', 'HomeNotifications');
