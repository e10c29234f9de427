import { refetchActive } from '../../../../core/graphql/refetchActive';
import { logFailure } from '../../../../core/store/logFailure';
import { promiseTimeout } from '../../../../utils/promiseTimeout';

const MAX_WAIT = 3000;

/** Refetches the notifications after the reports: the service marks cards as seen when it receives them. */
export const refreshNotificationsAfter = async (reports: Promise<unknown>) => {
  await promiseTimeout(MAX_WAIT, reports).catch(() => {});
  await logFailure(refetchActive('HomeNotifications'), 'The notifications could not be refreshed');
};
