import { View } from 'react-native';

/** Not needed in the browser. Leaving it out keeps the gesture library out of the start bundle. */
export const GestureRoot = View;
