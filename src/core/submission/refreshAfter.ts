import { RecentActivityDocument } from '../../graphql/generated/operations';
import { admin } from '../accounts/admin';
import { graphQLClient } from '../graphql/client';
import { createLatestRequest } from '../overlappingRequests';
import { retryUntilAnswered } from '../retryUntilAnswered';
import { inSession } from '../session';
import { eventBus } from '../store/eventBus';
import { logFailure } from '../store/logFailure';
import type { Thunk } from '../store/types';

const refreshes = createLatestRequest();

export type MoveEvent = 'transfer/created' | 'account/current/close';

/** Refreshes everything that shows money. */
export const refreshAfterMove =
  (event: MoveEvent = 'transfer/created'): Thunk =>
  (dispatch) =>
    void logFailure((async () => dispatch(eventBus.trigger(event)))());

/** Includes the banks: a refusal can mean that one was unlinked elsewhere. */
export const refreshAfterRefusal = (): Thunk => (dispatch) => {
  dispatch(refreshAfterMove());
  void logFailure(dispatch(admin.fetchBanks()));
};

const fetchActivity = async (accountId: string) => {
  const { data } = await inSession(
    graphQLClient.query({ query: RecentActivityDocument, variables: { accountId }, fetchPolicy: 'network-only' }),
  );
  if (!data?.recentActivity) throw new Error('The recent activity could not be loaded');
};

/**
 * Refreshes now, and again once the recent activity can be loaded: investors check it before they send another order.
 */
export const refreshAfterUnknownOutcome =
  (accountId: string): Thunk =>
  (dispatch) => {
    const isCurrent = refreshes.begin();
    dispatch(refreshAfterMove());
    retryUntilAnswered(isCurrent, async () => {
      await fetchActivity(accountId);
      if (isCurrent()) dispatch(refreshAfterMove());
    });
  };
