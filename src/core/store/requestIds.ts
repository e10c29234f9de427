import { randomId } from '../../utils/randomId';
import { trackEvent } from '../analytics/facade';
import type { Base, BaseState } from './Base';
import type { Thunk } from './types';

type State = BaseState & { requestId: string; requestedFor: string | null };

/** Request ids for a slice's cancellations. `missing` is the event to log when no id was prepared. */
export const createRequestIds = (
  slice: Pick<Base<State>, 'getState' | 'setState'>,
  missing: Parameters<typeof trackEvent>[0],
) => {
  const resetRequestId = (): Thunk => (dispatch) => {
    dispatch(slice.setState('requestId', randomId()));
    dispatch(slice.setState('requestedFor', null));
  };

  /**
   * Reuses the id when the same item is cancelled again, so that the service acts once. Another item needs a new id,
   * because the service treats a known id as done.
   */
  const requestIdFor =
    (id: string): Thunk<string> =>
    (dispatch, getState) => {
      const requestId = slice.getState('requestId', getState());
      const requestedFor = slice.getState('requestedFor', getState());
      if (!requestId) void dispatch(trackEvent(missing));
      if (!requestId || (requestedFor && requestedFor !== id)) dispatch(resetRequestId());
      dispatch(slice.setState('requestedFor', id));
      return slice.getState('requestId', getState());
    };

  return { resetRequestId, requestIdFor };
};
