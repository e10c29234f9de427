import { useCallback } from 'react';

import { throwErrorSafe } from '../../core/reporting/errors';
import { useDispatch } from '../../core/store/hooks';
import type { WebMessage } from '../../platform/WebPage.types';
import { actionFor } from './messages';

export const useOnMessage = () => {
  const dispatch = useDispatch();
  const onMessage = useCallback(
    (message: WebMessage) => {
      try {
        const action = actionFor(message);
        if (action) dispatch(action);
      } catch (error) {
        throwErrorSafe(error);
      }
    },
    [dispatch],
  );
  return { onMessage };
};
