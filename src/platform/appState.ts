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

/** False also while an iPhone shows Control Center or a prompt above the app, which may lock afterwards. */
export const isAppActive = () => AppState.currentState !== 'background' && AppState.currentState !== 'inactive';

/** Runs now, or once the app is active again and has decided whether it locks. */
export const whenAppActive = (run: () => void) => {
  if (isAppActive()) {
    run();
    return;
  }
  const subscription = AppState.addEventListener('change', (next) => {
    if (next !== 'active') return;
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
