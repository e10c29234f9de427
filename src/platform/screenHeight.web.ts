import { useWindowDimensions } from 'react-native';

/** The height of the window: the browser's screen is larger than what the app is drawn on. */
export const useScreenHeight = () => useWindowDimensions().height;
