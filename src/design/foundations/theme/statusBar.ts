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

/** Only sets the text style: the bar is transparent on all phones. */
export const setStatusBarMode = (mode: ThemeMode) => {
  generalLogger.debug('General', 'Setting status bar mode: ', mode);
  generalLogger.debug('General', 'Setting status bar backgroundColor: ', getStatusBarBackground(mode));
  setStatusBarStyle(getStatusBarStyle(mode), true);
};

type PageStatusBar = {
  /** Style when no component on the page claims another one. */
  mode?: ThemeMode;
  /** Returns a function that ends the claim. The latest claim wins. */
  claim: (mode: ThemeMode) => () => void;
};

/** Status bar of the current page, provided by its host: iPhones only follow the page's own style. */
export const PageStatusBarContext = createContext<PageStatusBar>({ claim: () => () => {} });

/** Sets the status bar style of the current page while a mode is given. */
export const useOwnStatusBar = (mode?: ThemeMode) => {
  const { claim } = useContext(PageStatusBarContext);
  useEffect(() => (mode ? claim(mode) : undefined), [claim, mode]);
};

/** Returns functions that set the status bar to the theme's mode or to a given mode. */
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
