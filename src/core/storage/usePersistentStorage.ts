import { useCallback, useEffect, useState } from 'react';

import { generalLogger } from '../reporting/loggers';
import { jsonStorage } from './jsonStorage';

/** One stored value for a component. */
export const usePersistentStorage = <Value>(key: string) => {
  const [value, changeValue] = useState<Value | null>(null);
  const [didLoad, setDidLoad] = useState(false);

  useEffect(() => {
    jsonStorage
      .get(key)
      .then(
        (stored) => changeValue(stored as Value | null),
        () => {},
      )
      .finally(() => setDidLoad(true));
  }, [key]);

  const setValue = useCallback(
    async (next: Value) => {
      changeValue(next);
      try {
        await jsonStorage.set(key, next);
      } catch (error) {
        generalLogger.error(`Persistent Storage: Error storing value for ${key}`, error);
        throw error;
      }
    },
    [key],
  );
  return { value, setValue, didLoad };
};
