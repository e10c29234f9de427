import { useIsFocused } from '../../../../design/ports';
import { useIsInBackground } from '../../../../platform/appState';

/** Whether anybody can see what moves here. */
export const useIsSeen = () => {
  const isFocused = useIsFocused();
  const isInBackground = useIsInBackground();
  return isFocused && !isInBackground;
};
