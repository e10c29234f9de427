import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

type Handler = (previous: AppStateStatus, next: AppStateStatus) => void;

/** Calls the latest handler whenever the app enters or leaves the foreground. */
export const useAppStateChange = (handler: Handler) => {
  const notify = useEffectEvent(handler);
  useEffect(() => {
    let state = AppState.currentState as AppStateStatus;
    const subscription = AppState.addEventListener('change', (next) => {
      const previous = state;
      state = next;
      notify(previous, next);
    });
    return () => subscription.remove();
  }, []);
};

/** Runs now, or when the app returns from the background. */
export const whenAppActive = (run: () => void) => {
  if (AppState.currentState !== 'background') {
    run();
    return;
  }
  const subscription = AppState.addEventListener('change', (next) => {
    if (next === 'background') return;
    subscription.remove();
    run();
  });
};

const subscribe = (redraw: () => void) => {
  const subscription = AppState.addEventListener('change', redraw);
  return () => subscription.remove();
};

/** Whether the app is in the background, where animations are invisible. */
export const useIsInBackground = () => useSyncExternalStore(subscribe, () => AppState.currentState === 'background');
