import { AppState, type AppStateStatus } from 'react-native';

import type { Dispatch, RecordAction } from '../store/types';
import { handleAppState } from './handleAppState';
import { setAppState, startWatchingAppState } from './state';

const START = startWatchingAppState().type;

let isWatching = false;

/** Follows the device's app state from the first sign-in until the process ends. */
export const appStateMiddleWare =
  ({ dispatch }: { dispatch: Dispatch }) =>
  (next: (action: unknown) => unknown) =>
  (action: unknown) => {
    if ((action as RecordAction).type === START && !isWatching) {
      isWatching = true;
      dispatch(setAppState(AppState.currentState as AppStateStatus));
      AppState.addEventListener('change', (state) => dispatch(handleAppState(state)));
    }
    return next(action);
  };
