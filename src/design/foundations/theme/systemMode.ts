import { useEffect, useState } from 'react';
import { Appearance, Platform } from 'react-native';

import { jsonStorage } from '../../../core/storage/jsonStorage';
import type { ThemeMode, ThemePreference } from './types';

const SETTLED = 200;

export const PREFERENCE_KEY = '@velor:theme';

/** Whether the operating system has a dark mode to follow. */
export const hasOSDarkMode = () => {
  const version = parseInt(String(Platform.Version), 10);
  return Platform.select({ ios: version >= 13, android: version >= 29, default: true });
};

const systemMode = (): ThemeMode => (Appearance.getColorScheme() === 'dark' ? 'dark' : 'light');

/** Systems switch back and forth while they take their own pictures of the app, so wait until it is over. */
export const useSystemMode = () => {
  const [mode, setMode] = useState(systemMode);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const listener = Appearance.addChangeListener(() => {
      clearTimeout(timer);
      timer = setTimeout(() => setMode(systemMode()), SETTLED);
    });
    return () => {
      clearTimeout(timer);
      listener.remove();
    };
  }, []);
  return mode;
};

export const modeOf = (preference: unknown, system: ThemeMode): ThemeMode => {
  const modes: Partial<Record<ThemePreference, ThemeMode>> = { 'always-dark': 'dark', 'always-light': 'light' };
  return modes[preference as ThemePreference] ?? system;
};

/** The mode for code that draws nothing. */
export const getCurrentTheme = async () => {
  const system = systemMode();
  return modeOf(await jsonStorage.get(PREFERENCE_KEY).catch(() => null), system);
};
