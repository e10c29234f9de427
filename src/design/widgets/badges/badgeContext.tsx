import { createContext, type PropsWithChildren, useCallback, useContext, useMemo, useState } from 'react';

import { useForgetOnSignOut } from '../../../core/graphql/useForgetOnSignOut';

const none: ReadonlySet<string> = new Set();
const nothing: (id: string) => void = () => {};

const BadgeContext = createContext({
  active: none,
  ensureActive: nothing,
  ensureInactive: nothing,
});

/** Ids of active badges, kept while the app runs. */
export const BadgeContextProvider = ({ children }: PropsWithChildren) => {
  const [active, setActive] = useState(none);
  useForgetOnSignOut(useCallback(() => setActive(none), []));
  const ensureActive = useCallback((id: string) => setActive((ids) => (ids.has(id) ? ids : new Set([...ids, id]))), []);
  const ensureInactive = useCallback(
    (id: string) => setActive((ids) => (ids.has(id) ? new Set([...ids].filter((other) => other !== id)) : ids)),
    [],
  );
  const value = useMemo(() => ({ active, ensureActive, ensureInactive }), [active, ensureActive, ensureInactive]);
  return <BadgeContext value={value}>{children}</BadgeContext>;
};

export const useBadges = () => useContext(BadgeContext);
