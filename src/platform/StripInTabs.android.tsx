import { type ReactElement, useState } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

/**
 * The gesture offers each touch to the strip before the tabs get it. With `nestedScrollEnabled` alone, the tabs would
 * take the strip's touches after a vertical scroll. `useNativeGesture` would go on during a vertical scroll, and stop it.
 */
export const StripInTabs = ({ children }: { children: ReactElement }) => {
  const [gesture] = useState(() => Gesture.Native().shouldCancelWhenOutside(false).runOnJS(true));
  return <GestureDetector gesture={gesture}>{children}</GestureDetector>;
};
