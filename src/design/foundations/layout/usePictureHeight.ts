import { useWindowDimensions } from 'react-native';

/** For a picture or film that is as high as its width asks: on a sideways tablet it leaves room for what it is about. */
export const usePictureHeight = (wanted: number) => Math.min(wanted, useWindowDimensions().height * 0.6);
