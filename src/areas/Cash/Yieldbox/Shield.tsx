/*
 * Draws a small shield with a tick as two vector paths, in colours that follow the light or dark
 * theme.
 */
import { Path } from 'react-native-svg';

import { Drawing } from '../../../design/foundations/icons/Glyph';
import { useLightOrDark } from '../../../design/foundations/theme/colors';
import { shieldColors } from './shield.data';

/** Says that the money behind it is protected. */
export const Shield = () => {
  // The pair is read by position, fill first and tick second, so both themes must keep that order.
  const [fill, tick] = useLightOrDark(shieldColors.light, shieldColors.dark);
  return (
    <Drawing width={14} height={16} viewBox="0 0 14 16">
      <Path d="M7 0.5L13.5 2.8V7.6C13.5 11.6 10.8 14.4 7 15.5C3.2 14.4 0.5 11.6 0.5 7.6V2.8Z" fill={fill} />
      <Path d="M4 8L6.2 10.2L10 6" stroke={tick} strokeWidth={1.5} strokeLinecap="round" fill="none" />
    </Drawing>
  );
};
