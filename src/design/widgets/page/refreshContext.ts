import { createContext, useContext, useEffect, useRef } from 'react';

export type Refresh = () => Promise<unknown>;

type RefreshContextValue = {
  isRefreshablePage: boolean;
  isRefreshing: boolean;
  refresh: (showIndicator?: boolean) => void;
  _refreshFunctions: Map<string, Refresh>;
  _registerRefreshFunction: (id: string, holder: { current?: Refresh | null }) => void;
  _unregisterRefreshFunction: (id: string) => void;
};

const nothing = () => {};

export const RefreshContext = createContext<RefreshContextValue>({
  isRefreshablePage: false,
  isRefreshing: false,
  refresh: nothing,
  _refreshFunctions: new Map(),
  _registerRefreshFunction: nothing,
  _unregisterRefreshFunction: nothing,
});

export const useRefreshableContext = () => {
  const { isRefreshablePage, isRefreshing, refresh } = useContext(RefreshContext);
  return { isRefreshablePage, isRefreshing, refresh };
};

/** Adds a function to the page's refresh while this component is mounted. Uses the function of the first render. */
export const useRegisterRefreshableComponent = (id: string, refresh: Refresh) => {
  const { _registerRefreshFunction, _unregisterRefreshFunction } = useContext(RefreshContext);
  const holder = useRef(refresh);
  useEffect(() => {
    holder.current = refresh;
  });
  useEffect(() => {
    _registerRefreshFunction(id, holder);
    return () => _unregisterRefreshFunction(id);
  }, [id, _registerRefreshFunction, _unregisterRefreshFunction]);
};
