import { type PropsWithChildren, useCallback, useMemo, useState } from 'react';

import { generalLogger } from '../../../core/reporting/loggers';
import { isUnlockPending } from '../../../core/session';
import { useAppStateChange } from '../../../platform/appState';
import { type Refresh, RefreshContext } from './refreshContext';

const topLevelId = 'refreshable-page-top-level-refresh-function_INTERNAL_ID';

type RefreshablePageProps = PropsWithChildren<{
  /** Refreshes the page's own data. Only the initial function is used. */
  topLevelRefresh?: Refresh;
  /** Called in addition when the user pulls down to refresh. */
  onPull?: () => void;
  /** Refreshes without an indicator when the app returns to the foreground. */
  autoRefreshOnForeground?: boolean;
}>;

/** A page whose components register their own refresh functions. */
export const RefreshablePage = ({
  topLevelRefresh,
  onPull,
  autoRefreshOnForeground,
  children,
}: RefreshablePageProps) => {
  const [refreshFunctions] = useState(
    () => new Map<string, Refresh>(topLevelRefresh ? [[topLevelId, topLevelRefresh]] : []),
  );
  const [isRefreshing, setIsRefreshing] = useState(false);

  const refresh = useCallback(
    (showIndicator = true) => {
      if (showIndicator) {
        setIsRefreshing(true);
        onPull?.();
      }
      void refreshAll(refreshFunctions).finally(() => {
        if (showIndicator) setIsRefreshing(false);
        generalLogger.log('done refreshing page');
      });
    },
    [refreshFunctions, onPull],
  );
  useAppStateChange((previous, next) => {
    // While the app is locked, skip it: the data is refreshed after the unlock anyway.
    if (autoRefreshOnForeground && previous !== 'active' && next === 'active' && !isUnlockPending()) refresh(false);
  });

  const value = useMemo(
    () => ({
      isRefreshablePage: true,
      isRefreshing,
      refresh,
      _refreshFunctions: refreshFunctions,
      _registerRefreshFunction: (id: string, holder: { current?: Refresh | null }) => {
        if (holder.current) refreshFunctions.set(id, holder.current);
      },
      _unregisterRefreshFunction: (id: string) => {
        refreshFunctions.delete(id);
      },
    }),
    [isRefreshing, refresh, refreshFunctions],
  );
  return <RefreshContext value={value}>{children}</RefreshContext>;
};

/** Ends with the last function, or with the first failure while the others continue. */
const refreshAll = async (refreshFunctions: Map<string, Refresh>) => {
  const ids = [...refreshFunctions.keys()];
  generalLogger.log(`going to refresh page (${ids.length} functions registered to refresh: ${JSON.stringify(ids)})`);
  // Async, so that an immediate throw also becomes a rejection and doesn't stop the others.
  const run = async ([id, refresh]: [string, Refresh]) => {
    generalLogger.log(`refreshing page, fetching fn with ID ${id}`);
    await refresh();
  };
  try {
    await Promise.all([...refreshFunctions].map(run));
  } catch (error) {
    generalLogger.error('Error refreshing page ', error);
  }
};
