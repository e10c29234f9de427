import { RecentActivityDocument } from '../../graphql/generated/operations';
import { admin } from '../accounts/admin';
import { retryUntilAnswered } from '../retryUntilAnswered';
import { graphQLClient } from '../graphql/client';
import { createLatestRequest } from '../overlappingRequests';
import { inSession } from '../session';
import { eventBus } from '../store/eventBus';
import { logFailure } from '../store/logFailure';
import type { Thunk } from '../store/types';

const latest = createLatestRequest();

export type MoveEvent = 'transfer/created' | 'account/current/close';

/** Refreshes everything that shows money. */
export const refreshAfterMove =
  (event: MoveEvent = 'transfer/created'): Thunk =>
  (dispatch) =>
    void logFailure((async () => dispatch(eventBus.trigger(event)))());

/** Refreshes what the press relied on: the account can be closed by now, the money taken, the bank unlinked. */
export const refreshAfterRefusal = (): Thunk => (dispatch) => {
  dispatch(refreshAfterMove());
  void logFailure(dispatch(admin.fetchBanks()));
};

const fetchActivity = async (accountId: string) => {
  const { data } = await inSession(
    graphQLClient.query({ query: RecentActivityDocument, variables: { accountId }, fetchPolicy: 'network-only' }),
  );
  if (!data?.recentActivity) throw new Error('The service did not tell the recent activity');
};

/**
 * Refreshes what shows money at once, and again as soon as the service can tell the account's activity: investors look
 * there before they send another order.
 */
export const followUnknownOutcome =
  (accountId: string): Thunk =>
  (dispatch) => {
    const isCurrent = latest.begin();
    dispatch(refreshAfterMove());
    retryUntilAnswered(isCurrent, async () => {
      await fetchActivity(accountId);
      if (isCurrent()) dispatch(refreshAfterMove());
    });
  };
