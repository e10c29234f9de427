import { useMemo, useSyncExternalStore } from 'react';

import { jsonStorage } from '../../../core/storage/jsonStorage';

const storageKey = '@velor:blendedHomePerformanceDisplaySettings';

interface DisplayPreference {
  periodKey: string;
  /** "PERCENT" or "DOLLAR". */
  unit: string;
}

export const createDisplayPreference = () => {
  let preference: DisplayPreference = { periodKey: 'YTD', unit: 'PERCENT' };
  let wasRead = false;
  let wasChosen = false;
  const listeners = new Set<() => void>();

  const show = (next: DisplayPreference) => {
    preference = next;
    for (const listener of listeners) listener();
  };

  const read = async () => {
    const stored = await jsonStorage.get<DisplayPreference>(storageKey);
    // What was chosen meanwhile is newer than what was read.
    if (!wasChosen && typeof stored?.periodKey === 'string') show({ ...preference, ...stored });
  };

  const choose = (change: Partial<DisplayPreference>) => {
    wasChosen = true;
    show({ ...preference, ...change });
    jsonStorage.set(storageKey, preference).catch(() => {});
  };

  return {
    get: () => preference,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      if (!wasRead) {
        wasRead = true;
        read().catch(() => {});
      }
      return () => void listeners.delete(listener);
    },
    setPeriodKey: (periodKey: string) => choose({ periodKey }),
    setUnit: (unit: string) => choose({ unit }),
  };
};

/** Over which period the app shows performance, and in which unit: one choice for every screen. */
export const preferenceAtom = createDisplayPreference();

export const useBlendedHomeCapitalOverviewContext = () => {
  const { get, subscribe, setPeriodKey, setUnit } = preferenceAtom;
  const preference = useSyncExternalStore(subscribe, get);
  return useMemo(() => ({ ...preference, setPeriodKey, setUnit }), [preference, setPeriodKey, setUnit]);
};
