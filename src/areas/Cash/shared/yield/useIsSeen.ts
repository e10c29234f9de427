import { useIsFocused } from '../../../../design/ports';
import { useIsInBackground } from '../../../../platform/appState';

/** False while another page or another app is in front, so that animations can pause. */
export const useIsSeen = () => {
  const isFocused = useIsFocused();
  const isInBackground = useIsInBackground();
  return isFocused && !isInBackground;
};
