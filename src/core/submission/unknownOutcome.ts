import { admin } from '../accounts/admin';
import { retryUntilAnswered } from '../retryUntilAnswered';
import { createLatestRequest } from '../overlappingRequests';
import { inSession } from '../session';
import { eventBus } from '../store/eventBus';
import { logFailure } from '../store/logFailure';
import type { Thunk } from '../store/types';
import { fetchKnownRows } from './activity';

const latest = createLatestRequest();

export type MoveEvent = 'transfer/created' | 'account/current/close';

/** Everything that shows money is asked for again. */
export const refreshAfterMove =
  (event: MoveEvent = 'transfer/created'): Thunk =>
  (dispatch) =>
    void logFailure((async () => dispatch(eventBus.trigger(event)))());

/** What a press went by can have changed elsewhere: the account closed, the money taken, the bank unlinked. */
export const refreshAfterRefusal = (): Thunk => (dispatch) => {
  dispatch(refreshAfterMove());
  void logFailure(dispatch(admin.fetchBanks()));
};

/**
 * For a change that may have been made: what people see must have it before they think of doing it again. So everything
 * is asked for at once, and again as soon as the service can tell the account's activity.
 */
export const followUnknownOutcome =
  (accountId: string): Thunk =>
  (dispatch) => {
    const isCurrent = latest.begin();
    dispatch(refreshAfterMove());
    retryUntilAnswered(isCurrent, async () => {
      await inSession(fetchKnownRows(accountId));
      if (isCurrent()) dispatch(refreshAfterMove());
    });
  };
