import { View } from 'react-native';

/** A browser needs none, and the start would load all that gestures consist of. */
export const GestureRoot = View;
