import { useDispatch } from '../../../core/store/hooks';
import type { NetworkRequestState, StoreAction } from '../../../core/store/types';
import { useRefreshWhenShown } from '../../../navigation/useRefreshOnReturn';

/** Loads again what could not be loaded, whenever people come to its page. */
export const useRetry = ({ errorMsg, inFlight }: NetworkRequestState, load: () => StoreAction) => {
  const dispatch = useDispatch();
  useRefreshWhenShown(() => errorMsg && !inFlight && dispatch(load()));
};
