import { useEffect } from 'react';

import { useTrackEvent } from '../../../core/analytics/facade';
import { useNavigationFocus } from '../../../navigation/hooks';

type Properties = Record<string, string | boolean | null>;

/** An event for each showing of a page, and for each change of what it tells. */
export const useTrackWhenShown = (name: string, properties: Properties, isReady = true) => {
  const track = useTrackEvent();
  const isFocused = useNavigationFocus();
  const told = JSON.stringify(properties);
  useEffect(() => {
    if (isFocused && isReady) void track(name, JSON.parse(told));
  }, [isFocused, isReady, track, name, told]);
};
