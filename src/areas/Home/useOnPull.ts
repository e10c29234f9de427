import { useCallback } from 'react';

import { useDispatch } from '../../core/store/hooks';
import { eventBus } from '../../core/store/eventBus';
import { logFailure } from '../../core/store/logFailure';

/** Whoever pulls the home down wants to know what holds now, also on the pages to which it leads. */
export const useOnPull = () => {
  const dispatch = useDispatch();
  return useCallback(() => void logFailure(dispatch(eventBus.trigger('home/pull'))), [dispatch]);
};
