import { randomId } from '../../platform/randomId';
import { trackEvent } from '../analytics/facade';
import type { Base, BaseState } from './Base';
import type { Thunk } from './types';

type State = BaseState & { requestId: string; requestedFor: string | null };

/** The ids under which a slice calls things off. `missing` is the event for an id that nobody has made before. */
export const createRequestIds = (
  slice: Pick<Base<State>, 'getState' | 'setState'>,
  missing: Parameters<typeof trackEvent>[0],
) => {
  const resetRequestId = (): Thunk => (dispatch) => {
    dispatch(slice.setState('requestId', randomId()));
    dispatch(slice.setState('requestedFor', null));
  };

  /**
   * The same id when the same thing is called off again: the service then acts once. Another thing needs an id of its own,
   * as the service takes what comes under a known id for done.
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
