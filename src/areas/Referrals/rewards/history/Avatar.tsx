/*
 * Draws a head and shoulders on a disc, coloured for the light or dark theme.
 */
import { Circle, Path } from 'react-native-svg';

import { Drawing } from '../../../../design/foundations/icons/Glyph';
import { useLightOrDark } from '../../../../design/foundations/theme/colors';
import { avatarColors } from './avatarColors.data';

/** Placeholder for a missing profile picture. */
export const Avatar = () => {
  const { main, ground } = useLightOrDark(avatarColors.light, avatarColors.dark);
  // The bottom of the shoulders is an arc with the disc's own radius of 22, so it curves like the
  // rim, just inside it.
  return (
    <Drawing width={44} height={44} viewBox="0 0 44 44">
      <Circle cx={22} cy={22} r={22} fill={ground} />
      <Circle cx={22} cy={17.5} r={7} fill={main} />
      <Path d="M8.500 37.500a14 14 0 0 1 27 0a22 22 0 0 1 -27 0Z" fill={main} />
    </Drawing>
  );
};
