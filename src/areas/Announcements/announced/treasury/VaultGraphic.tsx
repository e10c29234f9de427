import { Circle, Path, Rect } from 'react-native-svg';

import { Drawing } from '../../../../design/foundations/icons/Glyph';
import { ARCHES, GLOW, NIGHT } from './colors.data';

const WIDTH = 390;
const HEIGHT = 168;

/** Path of one of the nested arches. */
const arch = (index: number) => {
  const half = 230 - index * 50;
  const top = index * 26 - 30;
  const middle = WIDTH / 2;
  return `M${middle - half} ${HEIGHT}V${top + half}a${half} ${half} 0 0 1 ${2 * half} 0V${HEIGHT}z`;
};

/** Launch image. Fills its container. */
export const VaultGraphic = () => (
  <Drawing width="100%" height="100%" viewBox={`0 0 ${WIDTH} ${HEIGHT}`} preserveAspectRatio="xMidYMid slice">
    <Rect width={WIDTH} height={HEIGHT} fill={NIGHT} />
    {ARCHES.map((colour, index) => (
      <Path key={colour} d={arch(index)} fill={colour} />
    ))}
    <Circle cx={WIDTH / 2} cy={HEIGHT + 6} r={44} fill={GLOW} />
  </Drawing>
);
