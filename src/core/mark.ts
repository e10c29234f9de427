/** Something that holds or doesn't, and that can be followed. */
export const createMark = () => {
  let isSet = false;
  const listeners = new Set<() => void>();
  return {
    get: () => isSet,
    set: (next: boolean) => {
      if (next === isSet) return;
      isSet = next;
      for (const listener of listeners) listener();
    },
    follow: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
};
