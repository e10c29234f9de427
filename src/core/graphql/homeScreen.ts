import { HomeScreenDocument } from '../../graphql/generated/operations';
import { graphQLClient } from './client';
import { refetchActive } from './refetchActive';

/** Preloads the home screen of an account. */
export const primeHomeScreenSdui = (accountId: string) =>
  graphQLClient.query({ query: HomeScreenDocument, variables: { accountId } });

/** Refetches the home screen's queries if it is open. */
export const refreshHomeScreen = () => refetchActive('HomeScreen', 'HomeNotifications');
