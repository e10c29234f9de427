import { useCallback } from 'react';

import { eventBus } from '../../core/store/eventBus';
import { useDispatch } from '../../core/store/hooks';
import { logFailure } from '../../core/store/logFailure';

/** Pull-to-refresh of the home also refetches the data of the pages it leads to. */
export const useOnPull = () => {
  const dispatch = useDispatch();
  return useCallback(() => void logFailure(dispatch(eventBus.trigger('home/pull'))), [dispatch]);
};
