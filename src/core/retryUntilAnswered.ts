import { AppState } from 'react-native';

const PAUSE = 10_000;

/**
 * Retries every ten seconds while the app is active, until a request succeeds or is no longer wanted. The first attempt
 * also waits ten seconds.
 */
export const retryUntilAnswered = (isWanted: () => boolean, request: () => Promise<unknown>) => {
  const tryOnce = async () => {
    if (!isWanted()) return;
    if (AppState.currentState === 'active') {
      try {
        await request();
        return;
      } catch {
        // Still offline: retry later.
      }
    }
    setTimeout(() => void tryOnce(), PAUSE);
  };
  setTimeout(() => void tryOnce(), PAUSE);
};
