import { createContext, useCallback, useContext, useEffect } from 'react';
import { Platform, StatusBar, type StatusBarStyle } from 'react-native';

import { generalLogger } from '../../../core/reporting/loggers';
import { getColorSetting } from './legacyColors';
import type { ThemeMode } from './types';
import { useTheme } from './useTheme';

export const getStatusBarStyle = (mode: ThemeMode): StatusBarStyle =>
  mode === 'dark' ? 'light-content' : Platform.select({ web: 'default', default: 'dark-content' });

export const setStatusBarStyle = (style: StatusBarStyle, animated = false) => StatusBar.setBarStyle(style, animated);

export const getStatusBarBackground = (mode: ThemeMode) => getColorSetting('background', mode);

/** The bar itself has no colour: on every phone the page draws beneath it. */
export const setStatusBarMode = (mode: ThemeMode) => {
  generalLogger.debug('General', 'Setting status bar mode: ', mode);
  generalLogger.debug('General', 'Setting status bar backgroundColor: ', getStatusBarBackground(mode));
  setStatusBarStyle(getStatusBarStyle(mode), true);
};

type PageStatusBar = {
  /** What the page has when nothing in it claims another. */
  mode?: ThemeMode;
  /** Gives back a function that ends the claim. The latest one counts. */
  claim: (mode: ThemeMode) => () => void;
};

/** Each page has a status bar of its own, which its host fills in: iPhones follow only that. */
export const PageStatusBarContext = createContext<PageStatusBar>({ claim: () => () => {} });

/** As long as a mode is given, the status bar of the page in which this stands has it. */
export const useOwnStatusBar = (mode?: ThemeMode) => {
  const { claim } = useContext(PageStatusBarContext);
  useEffect(() => (mode ? claim(mode) : undefined), [claim, mode]);
};

/** Sets the status bar to the theme's mode, or to a given one. */
export const useStatusBarSync = () => {
  const { mode } = useTheme();
  return [useCallback(() => setStatusBarMode(mode), [mode]), setStatusBarMode] as const;
};

export const useSyncStatusBarOnNavigationFocus = (focused: boolean, mode?: ThemeMode) => {
  const theme = useTheme();
  const page = useContext(PageStatusBarContext);
  const shown = mode ?? theme.mode;
  useOwnStatusBar(shown === page.mode && !mode ? undefined : shown);
  useEffect(() => {
    if (focused) setStatusBarMode(shown);
  }, [focused, shown]);
};

export const useSyncStatusBarOnMount = (mode?: ThemeMode) => useSyncStatusBarOnNavigationFocus(true, mode);
