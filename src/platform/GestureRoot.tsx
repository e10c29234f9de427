import { GestureHandlerRootView } from 'react-native-gesture-handler';

/** Required around all components that handle gestures. */
export const GestureRoot = GestureHandlerRootView;
