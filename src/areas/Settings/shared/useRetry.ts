import { useDispatch } from '../../../core/store/hooks';
import type { NetworkRequestState, StoreAction } from '../../../core/store/types';
import { useRefreshWhenShown } from '../../../navigation/useRefreshOnReturn';

/** Retries a failed request each time its page is shown. */
export const useRetry = ({ errorMsg, inFlight }: NetworkRequestState, load: () => StoreAction) => {
  const dispatch = useDispatch();
  useRefreshWhenShown(() => errorMsg && !inFlight && dispatch(load()));
};
