import type { AppStateStatus } from 'react-native';

import { isOpenWhileLocked } from '../navigation/lock';
import { getCurrentRouteName } from '../navigation/queries';
import { isUnlockPending } from '../session';
import type { RecordAction, StoreState, Thunk } from '../store/types';
import { type Moment, thisMoment } from './moment';

type AppStateState = {
  /** The app was left on the PIN entry or the splash: lock it on return. */
  forcePinCheck: boolean;
  lastChangedAt: Moment;
  /**
   * Allows a longer absence because the app itself opened another one. `true` covers one absence, "held" all until
   * released.
   */
  safeBackground: boolean | 'held';
  state: AppStateStatus;
  isInAppBrowserOpen: boolean;
  /** Covers the app to hide the screen's content. */
  showSplash: boolean;
};

declare module '../store/types' {
  interface StoreState {
    appState: AppStateState;
  }
}

const initialState: AppStateState = {
  forcePinCheck: false,
  lastChangedAt: { clock: 0, uptime: 0 },
  safeBackground: false,
  state: 'active',
  isInAppBrowserOpen: false,
  showSplash: true,
};

export const setAppState = (state: AppStateStatus, forcePinCheck = false) =>
  ({ type: 'SET_APP_STATE', state, forcePinCheck, at: thisMoment() }) as const;

/** The investor has unlocked the app. Restarts the time away, because the system prompt also counts as an absence. */
export const endPinCheck = () => ({ type: 'END_PIN_CHECK', at: thisMoment() }) as const;

export const enableSafeBackground = () => ({ type: 'ENABLE_SAFE_BACKGROUND' }) as const;

/** While a third-party window covers the app: investors may switch to other apps from it more than once. */
export const holdSafeBackground = () => ({ type: 'HOLD_SAFE_BACKGROUND' }) as const;

export const releaseSafeBackground = () => ({ type: 'RELEASE_SAFE_BACKGROUND' }) as const;

export const disableSafeBackground = () => ({ type: 'DISABLE_SAFE_BACKGROUND' }) as const;

export const setIsInAppBrowserOpen = (isInAppBrowserOpen: boolean) =>
  ({ type: 'SET_IS_IN_APP_BROWSER_OPEN', isInAppBrowserOpen }) as const;

export const setShouldShowSplash = (showSplash: boolean) => ({ type: 'SET_IS_SPLASH_OPEN', showSplash }) as const;

/** The first dispatch makes the middleware follow the device's app state. */
export const startWatchingAppState = () => ({ type: 'START_WATCHING_APP_STATE' }) as const;

type Action = ReturnType<
  | typeof setAppState
  | typeof endPinCheck
  | typeof enableSafeBackground
  | typeof disableSafeBackground
  | typeof holdSafeBackground
  | typeof releaseSafeBackground
  | typeof setIsInAppBrowserOpen
  | typeof setShouldShowSplash
>;

export const reducer = (state: AppStateState = initialState, action: RecordAction): AppStateState => {
  const known = action as Action;
  switch (known.type) {
    case 'SET_APP_STATE':
      return { ...state, state: known.state, forcePinCheck: known.forcePinCheck, lastChangedAt: known.at };
    case 'END_PIN_CHECK':
      return { ...state, forcePinCheck: false, lastChangedAt: known.at };
    case 'ENABLE_SAFE_BACKGROUND':
      return { ...state, safeBackground: true };
    case 'HOLD_SAFE_BACKGROUND':
      return { ...state, safeBackground: 'held' };
    case 'RELEASE_SAFE_BACKGROUND':
      // On Android the window itself put the app in the background, and the return is still to come.
      return { ...state, safeBackground: state.state !== 'active' };
    case 'DISABLE_SAFE_BACKGROUND':
      return { ...state, safeBackground: false };
    case 'SET_IS_IN_APP_BROWSER_OPEN':
      return { ...state, isInAppBrowserOpen: known.isInAppBrowserOpen };
    case 'SET_IS_SPLASH_OPEN':
      return { ...state, showSplash: known.showSplash };
    default:
      return state;
  }
};

export const selectIsOnSplash = (state: StoreState) => state.appState.showSplash;

/** Covers the app. */
export const gotoSplash = () => setShouldShowSplash(true);

/** Removes the cover, unless a pending unlock still protects the screen. */
export const hideSplash = (): Thunk => (dispatch, getState) => {
  const state = getState();
  const isProtected = isUnlockPending() && !isOpenWhileLocked(getCurrentRouteName(state.nav));
  if (selectIsOnSplash(state) && !isProtected) dispatch(setShouldShowSplash(false));
};
