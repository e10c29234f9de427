import { useCallback, useEffect, useRef, useState } from 'react';

import { generalLogger } from '../reporting/loggers';
import { jsonStorage } from './jsonStorage';

type Update<Value> = Value | ((current: Value | null) => Value);

type Listener = (key: string, value: unknown) => void;

const listeners = new Set<Listener>();

/** A stored value that stays the same on all screens that use it. */
export const usePersistentStorage = <Value>(key: string) => {
  const [value, show] = useState<Value | null>(null);
  const [loadedKey, setLoadedKey] = useState<string>();
  const latest = useRef<Value | null>(null);
  const wasSet = useRef(false);

  const showLatest = useCallback((next: Value | null) => {
    latest.current = next;
    show(next);
  }, []);

  useEffect(() => {
    let current = true;
    wasSet.current = false;
    const listener: Listener = (changed, next) => {
      if (changed !== key) return;
      wasSet.current = true;
      showLatest(next as Value | null);
    };
    listeners.add(listener);
    jsonStorage
      .get<Value>(key)
      .then(
        // A value set meanwhile is newer than the stored one.
        (stored) => current && !wasSet.current && showLatest(stored),
        () => {},
      )
      .finally(() => current && setLoadedKey(key));
    return () => {
      current = false;
      listeners.delete(listener);
    };
  }, [key, showLatest]);

  const setValue = useCallback(
    async (update: Update<Value>) => {
      const next = update instanceof Function ? update(latest.current) : update;
      for (const listener of listeners) listener(key, next);
      try {
        await jsonStorage.set(key, next);
      } catch (error) {
        generalLogger.error(`Persistent Storage: Error storing value for ${key}`, error);
        throw error;
      }
    },
    [key],
  );

  return { value, setValue, didLoad: loadedKey === key };
};
