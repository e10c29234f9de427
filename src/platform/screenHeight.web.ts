import { useWindowDimensions } from 'react-native';

/** Height of the browser window, as the screen is larger than the app. */
export const useScreenHeight = () => useWindowDimensions().height;
