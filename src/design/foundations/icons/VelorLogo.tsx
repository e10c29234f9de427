import { memo } from 'react';
import { Path } from 'react-native-svg';

import { useLightOrDark } from '../theme/colors';
import { Drawing, type IconProps } from './Glyph';

const wordmark =
  'M14.3 31.4L9.2 31.4L0 9L5.1 9L11.7 25.6L18.3 9L23.5 9L14.3 31.4M36 31.9Q32.7 31.9 30.2 30.4Q27.6 28.9 26.2 26.3Q24.7 23.6 24.7 20.2Q24.7 16.8 26.2 14.1Q27.7 11.5 30.3 10Q32.8 8.5 36.1 8.5Q39.1 8.5 41.5 10Q43.9 11.6 45.4 14.5Q46.8 17.4 46.8 21.4L29.9 21.4Q30.1 24.2 32 25.8Q33.9 27.4 36.4 27.4Q38.5 27.4 39.8 26.5Q41.1 25.6 41.9 24.1L46.3 26Q45.4 27.8 43.9 29.1Q42.5 30.5 40.5 31.2Q38.5 31.9 36 31.9M30.2 17.6L41.4 17.6Q41.2 16 40.4 14.9Q39.6 13.9 38.5 13.3Q37.3 12.8 36 12.8Q34.7 12.8 33.5 13.3Q32.2 13.8 31.3 14.9Q30.4 16 30.2 17.6M55.6 31.4L50.6 31.4L50.6 0.1L55.6 0.1L55.6 31.4M71.4 31.9Q68.1 31.9 65.5 30.4Q62.8 28.9 61.4 26.3Q59.9 23.6 59.9 20.2Q59.9 16.8 61.3 14.1Q62.8 11.5 65.4 10Q68 8.5 71.3 8.5Q74.7 8.5 77.3 10Q79.9 11.5 81.3 14.1Q82.8 16.8 82.8 20.2Q82.8 23.6 81.3 26.3Q79.9 28.9 77.3 30.4Q74.7 31.9 71.4 31.9M71.4 27.3Q73.2 27.3 74.7 26.4Q76.1 25.5 76.9 23.9Q77.7 22.3 77.7 20.2Q77.7 18.1 76.9 16.5Q76.1 14.9 74.6 14Q73.2 13.1 71.3 13.1Q69.5 13.1 68 14Q66.6 14.9 65.8 16.5Q65 18.1 65 20.2Q65 22.3 65.8 23.9Q66.6 25.5 68.1 26.4Q69.5 27.3 71.4 27.3M92.1 31.4L87.1 31.4L87.1 9L92.1 9L92.1 13.1Q93.4 11 95.6 10Q97.7 8.9 100 8.9L100 13.7Q97.9 13.7 96.1 14.3Q94.3 14.8 93.2 16.1Q92.1 17.3 92.1 19.4';

/** The wordmark in the colour it is given. */
export const Wordmark = ({ fill, ...props }: IconProps) => (
  <Drawing width={100} height={32} viewBox="0 0 100 32" {...props}>
    <Path d={wordmark} fill={fill} />
  </Drawing>
);

type VelorLogoProps = {
  height?: number;
  width?: number;
  /** "light" is the logo for dark grounds, anything else the one for light grounds; without it the theme decides. */
  type?: string;
};

export const VelorLogo = memo(({ height = 32, width = 100, type }: VelorLogoProps) => {
  const byMode = useLightOrDark('dark', 'light');
  return <Wordmark width={width} height={height} fill={(type || byMode) === 'light' ? '#FFFFFF' : '#202124'} />;
});
