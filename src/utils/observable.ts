import { useSyncExternalStore } from 'react';

/** An observable value outside the store and components. */
export const createObservable = <Value>(first: Value) => {
  let value = first;
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    set: (next: Value) => {
      if (next === value) return;
      value = next;
      for (const listener of listeners) listener();
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
};

export type ObservableValue<Value> = ReturnType<typeof createObservable<Value>>;

export const useObservable = <Value>({ subscribe, get }: Pick<ObservableValue<Value>, 'subscribe' | 'get'>) =>
  useSyncExternalStore(subscribe, get);
