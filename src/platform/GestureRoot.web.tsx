import { View } from 'react-native';

/** Browsers need no gesture root. Leaving it out keeps the gesture library out of the start bundle. */
export const GestureRoot = View;
