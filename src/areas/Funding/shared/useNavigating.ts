import { useState } from 'react';

import { logFailure } from '../../../core/store/logFailure';
import { useTrackNavigation } from './NavigationProgress';

/** Loading state for a button that opens the next page. Errors are shown by the navigation itself. */
export const useNavigating = () => {
  const [isNavigating, setIsNavigating] = useState(false);
  const trackNavigation = useTrackNavigation();
  const run = async (navigate: () => Promise<unknown>) => {
    setIsNavigating(true);
    const navigation = logFailure(navigate(), 'The next page of a funding flow could not be found');
    await trackNavigation(navigation, { isShownElsewhere: true });
    setIsNavigating(false);
  };
  return { isNavigating, navigate: (navigate: () => Promise<unknown>) => void run(navigate) };
};
