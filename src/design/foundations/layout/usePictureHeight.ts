import { useWindowDimensions } from 'react-native';

/** Limits the height of an image or video, so that a tablet in landscape also shows the content below. */
export const usePictureHeight = (wanted: number) => Math.min(wanted, useWindowDimensions().height * 0.6);
