/*
 * Draws the wordmark in white or near-black, chosen by an explicit type or else by the theme.
 */
import { memo } from 'react';
import { Path } from 'react-native-svg';

import { useLightOrDark } from '../theme/colors';
import { Drawing, type IconProps } from './Glyph';
import { wordmark } from './wordmark.data';

export const Wordmark = ({ fill, ...props }: IconProps) => (
  <Drawing width={100} height={32} viewBox="0 0 100 32" {...props}>
    <Path d={wordmark} fill={fill} />
  </Drawing>
);

type VelorLogoProps = {
  height?: number;
  width?: number;
  /** "light" is for dark backgrounds, anything else for light ones. By default the theme decides. */
  type?: string;
};

export const VelorLogo = memo(({ height = 32, width = 100, type }: VelorLogoProps) => {
  // These values name the ink, not the mode: a light theme gives 'dark', hence #202124. An empty
  // type also falls back to this.
  const byMode = useLightOrDark('dark', 'light');
  return <Wordmark width={width} height={height} fill={(type || byMode) === 'light' ? '#FFFFFF' : '#202124'} />;
});
