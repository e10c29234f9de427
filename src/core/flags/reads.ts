import { useCallback, useEffect, useState, useSyncExternalStore } from 'react';

import { selectExposureClientContext } from '../analytics/context';
import { trackEvent } from '../analytics/facade';
import { useStore } from '../store/hooks';
import type { Thunk } from '../store/types';
import { type ClientContext, featureFlagsCache, type FlagReadOptions, type FlagValue, type ValueOf } from './cache';
import type { FlagKey } from './keys';

/** Gives the value of a flag at once, and notes that the user got it here. */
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

/** A result that a screen keeps until flags were loaded anew: a failed load changes nothing that is open. */
const createHeldResult = <Default extends FlagValue>(key: FlagKey, defaultValue: Default, options: FlagReadOptions) => {
  let { loads } = featureFlagsCache;
  let result = featureFlagsCache.getFlagResult(key, defaultValue, options);
  return {
    get: () => result,
    /** Tells whether flags were loaded since it was read. */
    renew: (...read: Parameters<typeof featureFlagsCache.getFlagResult<Default>>) => {
      if (loads === featureFlagsCache.loads) return false;
      loads = featureFlagsCache.loads;
      result = featureFlagsCache.getFlagResult(...read);
      return true;
    },
  };
};

/** The value of a flag, kept current while the screen shows. */
export const useFeatureFlag = <Default extends FlagValue>(
  key: FlagKey,
  defaultValue: Default,
  { allowUninitialized, skipExposure }: FlagReadOptions = {},
): ValueOf<Default> => {
  const [held] = useState(() => createHeldResult(key, defaultValue, { allowUninitialized }));
  const subscribe = useCallback(
    (redraw: () => void) => {
      const renew = () => {
        if (held.renew(key, defaultValue, { allowUninitialized })) redraw();
      };
      renew();
      const subscription = featureFlagsCache.flagsChanged.subscribe(renew);
      return () => subscription.unsubscribe();
    },
    [held, key, defaultValue, allowUninitialized],
  );
  const result = useSyncExternalStore(subscribe, held.get);
  const { getState, subscribe: followStore } = useStore();
  useEffect(() => {
    if (skipExposure) return undefined;
    let told: ClientContext | undefined;
    // Not read while drawing: else each change of the screen would draw every component that reads a flag.
    const track = () => {
      const clientContext = selectExposureClientContext(getState());
      if (clientContext === told) return;
      told = clientContext;
      void featureFlagsCache.trackExposure(key, result, clientContext);
    };
    track();
    return followStore(track);
  }, [key, result, skipExposure, getState, followStore]);
  return result.value;
};

export const createSegmentFlagABTrackingEvent = (flagName: string, group: unknown) =>
  trackEvent('LaunchDarkly_Flag_AB', { flagName, group });
