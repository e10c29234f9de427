import { useCallback, useEffect, useState, useSyncExternalStore } from 'react';

import { selectExposureClientContext } from '../analytics/context';
import { trackEvent } from '../analytics/facade';
import { useStore } from '../store/hooks';
import type { Thunk } from '../store/types';
import { type ClientContext, featureFlagsCache, type FlagReadOptions, type FlagValue, type ValueOf } from './cache';
import type { FlagKey } from './keys';

/** Returns a flag's current value and records an exposure. */
export const getFeatureFlag =
  <Default extends FlagValue>(
    key: FlagKey,
    defaultValue: Default,
    options: FlagReadOptions = {},
  ): Thunk<ValueOf<Default>> =>
  (_, getState) => {
    const result = featureFlagsCache.getFlagResult(key, defaultValue, options);
    if (!options.skipExposure) {
      void featureFlagsCache.trackExposure(key, result, selectExposureClientContext(getState()));
    }
    return result.value;
  };

/** Holds a flag's result for an open screen until the next successful load. */
const createHeldResult = <Default extends FlagValue>(key: FlagKey, defaultValue: Default, options: FlagReadOptions) => {
  let { loads } = featureFlagsCache;
  let result = featureFlagsCache.getFlagResult(key, defaultValue, options);
  return {
    get: () => result,
    /** Reads the flag again if there was a successful load since. Returns whether it did. */
    renew: (...read: Parameters<typeof featureFlagsCache.getFlagResult<Default>>) => {
      if (loads === featureFlagsCache.loads) return false;
      loads = featureFlagsCache.loads;
      result = featureFlagsCache.getFlagResult(...read);
      return true;
    },
  };
};

/** A flag's value, updated while the screen is open. */
export const useFeatureFlag = <Default extends FlagValue>(
  key: FlagKey,
  defaultValue: Default,
  { allowUninitialized, skipExposure }: FlagReadOptions = {},
): ValueOf<Default> => {
  const [heldResult] = useState(() => createHeldResult(key, defaultValue, { allowUninitialized }));
  const subscribe = useCallback(
    (redraw: () => void) => {
      const renew = () => {
        if (heldResult.renew(key, defaultValue, { allowUninitialized })) redraw();
      };
      renew();
      const subscription = featureFlagsCache.flagsChanged.subscribe(renew);
      return () => subscription.unsubscribe();
    },
    [heldResult, key, defaultValue, allowUninitialized],
  );
  const result = useSyncExternalStore(subscribe, heldResult.get);
  const { getState, subscribe: followStore } = useStore();
  useEffect(() => {
    if (skipExposure) return undefined;
    let tracked: ClientContext | undefined;
    // Read outside rendering: otherwise each navigation would re-render every component that reads a flag.
    const track = () => {
      const clientContext = selectExposureClientContext(getState());
      if (clientContext === tracked) return;
      tracked = clientContext;
      void featureFlagsCache.trackExposure(key, result, clientContext);
    };
    track();
    return followStore(track);
  }, [key, result, skipExposure, getState, followStore]);
  return result.value;
};

export const createSegmentFlagABTrackingEvent = (flagName: string, group: unknown) =>
  trackEvent('LaunchDarkly_Flag_AB', { flagName, group });
