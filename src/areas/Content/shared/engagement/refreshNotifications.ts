import { refetchActive } from '../../../../core/graphql/refetchActive';
import { promiseTimeout } from '../../../../core/promiseTimeout';
import { logFailure } from '../../../../core/store/logFailure';

const LONGEST_WAIT = 3000;

/** The service marks a card as seen when it is told what was read: the cards are fetched after that. */
export const refreshNotificationsAfter = async (reports: Promise<unknown>) => {
  await promiseTimeout(LONGEST_WAIT, reports).catch(() => {});
  await logFailure(refetchActive('HomeNotifications'), 'The notifications could not be refreshed');
};
