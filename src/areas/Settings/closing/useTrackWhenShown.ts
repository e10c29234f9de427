import { useEffect } from 'react';

import { useTrackEvent } from '../../../core/analytics/facade';
import { useNavigationFocus } from '../../../navigation/hooks';

type Properties = Record<string, string | boolean | null>;

/** Tracks each time the page comes to the front, and each change of the properties. */
export const useTrackWhenShown = (name: string, properties: Properties, isReady = true) => {
  const track = useTrackEvent();
  const isFocused = useNavigationFocus();
  const serialized = JSON.stringify(properties);
  useEffect(() => {
    if (isFocused && isReady) void track(name, JSON.parse(serialized));
  }, [isFocused, isReady, track, name, serialized]);
};
