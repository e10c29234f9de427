import { AppState } from 'react-native';

import { createLatest } from '../latest';
import { inSession } from '../session';
import { eventBus } from '../store/eventBus';
import { logFailure } from '../store/logFailure';
import type { Thunk } from '../store/types';
import { fetchKnownRows } from './activity';

const PAUSE = 10_000;

const latest = createLatest();

/** Everything that shows money is asked for again. */
export const refreshAfterMove = (): Thunk => (dispatch) =>
  void logFailure((async () => dispatch(eventBus.trigger('transfer/created')))());

/**
 * For a change that may have been made: what people see must have it before they think of doing it again. So everything
 * is asked for at once, and again as soon as the service can tell the account's activity.
 */
export const followOpenOutcome =
  (accountId: string): Thunk =>
  (dispatch) => {
    const isCurrent = latest.begin();
    const ask = async () => {
      if (!isCurrent()) return;
      if (AppState.currentState === 'active') {
        try {
          await inSession(fetchKnownRows(accountId));
          if (isCurrent()) dispatch(refreshAfterMove());
          return;
        } catch {
          // The connection is still down.
        }
      }
      setTimeout(() => void ask(), PAUSE);
    };
    dispatch(refreshAfterMove());
    setTimeout(() => void ask(), PAUSE);
  };
