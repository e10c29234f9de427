import { GestureHandlerRootView } from 'react-native-gesture-handler';

/** Around everything that takes gestures. */
export const GestureRoot = GestureHandlerRootView;
