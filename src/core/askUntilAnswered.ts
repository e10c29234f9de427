import { AppState } from 'react-native';

const PAUSE = 10_000;

/**
 * Asks every ten seconds while the app is in front, until an answer comes or nobody wants it any more. The first time is
 * after a pause, too.
 */
export const askUntilAnswered = (isWanted: () => boolean, ask: () => Promise<unknown>) => {
  const tryOnce = async () => {
    if (!isWanted()) return;
    if (AppState.currentState === 'active') {
      try {
        await ask();
        return;
      } catch {
        // The connection is still down.
      }
    }
    setTimeout(() => void tryOnce(), PAUSE);
  };
  setTimeout(() => void tryOnce(), PAUSE);
};
