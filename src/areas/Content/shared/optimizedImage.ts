import { PixelRatio } from 'react-native';

import { contentUrl } from '../../../core/config/config';

type ImageRequest = {
  uri: string;
  /** In points, like the height. */
  width?: number;
  height?: number;
  fit?: 'fill';
  focus?: 'face';
  /** From 1 to 100. */
  quality?: number;
  /** Width and height are pixels of the screen already. */
  isPixels?: boolean;
};

const host = contentUrl.replace(/^https?:\/\//, '');

/** Asks the content service for a picture of just the size at which it is drawn. Other hosts know no sizes. */
export const getOptimizedImageURI = ({ uri, width, height, fit, focus, quality, isPixels }: ImageRequest) => {
  if (!uri.includes(host)) return uri;
  const pixels = (points?: number) => points && (isPixels ? points : PixelRatio.getPixelSizeForLayoutSize(points));
  const wanted = Object.entries({ w: pixels(width), h: pixels(height), fit, f: focus, q: quality })
    .filter(([, value]) => value)
    .map(([name, value]) => `${name}=${value}`);
  return wanted.length ? `${uri}?${wanted.join('&')}` : uri;
};
