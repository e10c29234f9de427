import { useSyncExternalStore } from 'react';

/** An observable value outside the store and components. */
export const createFollowed = <Value>(first: Value) => {
  let value = first;
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    set: (next: Value) => {
      if (next === value) return;
      value = next;
      for (const listener of listeners) listener();
    },
    follow: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
};

export type Followed<Value> = ReturnType<typeof createFollowed<Value>>;

export const useFollowed = <Value>({ follow, get }: Pick<Followed<Value>, 'follow' | 'get'>) =>
  useSyncExternalStore(follow, get);
