import { logFailure } from '../core/store/logFailure';
import { useAppStateChange } from '../platform/appState';
import { useNavigationFocus, useOnReturn } from './hooks';

/**
 * Asks again for what a page shows whenever the page or the app comes back to the front: the service has moved on by
 * itself. A failure is only logged, so the page must keep what is there.
 */
export const useRefreshOnReturn = (refresh: () => unknown) => {
  const isFocused = useNavigationFocus();
  const ask = () => void logFailure((async () => refresh())(), 'What a page shows could not be refreshed');
  useOnReturn(ask);
  useAppStateChange((previous, next) => {
    if (isFocused && previous !== 'active' && next === 'active') ask();
  });
};
