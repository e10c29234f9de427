/*
 * Works out whether the app is light or dark from the system's setting and the user's stored
 * preference. Components follow system changes through a hook, while other code awaits a single
 * reading that combines both sources.
 */
import { useEffect, useState } from 'react';
import { Appearance, Platform } from 'react-native';

import { jsonStorage } from '../../../core/storage/jsonStorage';
import type { ThemeMode, ThemePreference } from './types';

const SETTLED = 200;

export const PREFERENCE_KEY = '@velor:theme';

export const hasOSDarkMode = () => {
  // iOS reports a string such as '12.4', which becomes 12; Android reports its API level as a
  // number.
  const version = parseInt(String(Platform.Version), 10);
  return Platform.select({ ios: version >= 13, android: version >= 29, default: true });
};

/**
 * A system without a preference counts as light.
 */
const systemMode = (): ThemeMode => (Appearance.getColorScheme() === 'dark' ? 'dark' : 'light');

/** Debounced because the system switches modes briefly while it takes screenshots of the app. */
export const useSystemMode = () => {
  const [mode, setMode] = useState(systemMode);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const listener = Appearance.addChangeListener(() => {
      clearTimeout(timer);
      timer = setTimeout(() => setMode(systemMode()), SETTLED);
    });
    return () => {
      // Without this, a pending timer could still set the state after unmounting.
      clearTimeout(timer);
      listener.remove();
    };
  }, []);
  return mode;
};

export const modeOf = (preference: unknown, system: ThemeMode): ThemeMode => {
  const modes: Partial<Record<ThemePreference, ThemeMode>> = { 'always-dark': 'dark', 'always-light': 'light' };
  // 'automatic', null and unknown values have no entry, so the system decides.
  return modes[preference as ThemePreference] ?? system;
};

/** Theme mode for non-UI code. */
export const getCurrentTheme = async () => {
  const system = systemMode();
  return modeOf(await jsonStorage.get(PREFERENCE_KEY).catch(() => null), system);
};
