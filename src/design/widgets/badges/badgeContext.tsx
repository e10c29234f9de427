import { createContext, type PropsWithChildren, useContext, useMemo, useState } from 'react';

const nothing: (id: string) => void = () => {};

const BadgeContext = createContext({
  active: new Set<string>() as ReadonlySet<string>,
  ensureActive: nothing,
  ensureInactive: nothing,
});

/** Holds what is new or asked for, by its id, as long as the app runs. */
export const BadgeContextProvider = ({ children }: PropsWithChildren) => {
  const [active, setActive] = useState<ReadonlySet<string>>(new Set());
  const value = useMemo(
    () => ({
      active,
      ensureActive: (id: string) => setActive((ids) => (ids.has(id) ? ids : new Set([...ids, id]))),
      ensureInactive: (id: string) =>
        setActive((ids) => (ids.has(id) ? new Set([...ids].filter((other) => other !== id)) : ids)),
    }),
    [active],
  );
  return <BadgeContext value={value}>{children}</BadgeContext>;
};

export const useBadges = () => useContext(BadgeContext);
