import { Circle, Ellipse, G, Path } from 'react-native-svg';

import { Drawing } from '../../../../design/foundations/icons/Glyph';
import { useLightOrDark } from '../../../../design/foundations/theme/colors';
import { coinColors } from './coins.data';

type Colors = (typeof coinColors)['light'];

type CoinProps = { x: number; y: number; radius: number; lean: number; width: number; colors: Colors };

/** Coin seen at an angle, so that its edge shows. */
const Coin = ({ x, y, radius, lean, width, colors }: CoinProps) => (
  <G transform={`translate(${x} ${y}) rotate(${lean})`}>
    <Ellipse cx={radius * 0.16} cy={radius * 0.1} rx={radius * width} ry={radius} fill={colors.edge} />
    <Ellipse rx={radius * width} ry={radius} fill={colors.face} />
    <Ellipse rx={radius * width * 0.74} ry={radius * 0.74} fill="none" stroke={colors.edge} strokeWidth={1.5} />
    <Path
      d="M0 -9V9M4.5 -4.5C4 -7 -4.5 -7 -4.5 -3C-4.5 1 4.5 -1 4.5 3C4.5 7 -4 7 -4.5 4.5"
      transform={`scale(${(radius / 22) * width} ${radius / 22})`}
      stroke={colors.mark}
      strokeWidth={2.4}
      strokeLinecap="round"
      fill="none"
    />
  </G>
);

const sparkle = 'M0 -9C1 -2 2 -1 9 0C2 1 1 2 0 9C-1 2 -2 1 -9 0C-2 -1 -1 -2 0 -9Z';

/** Three tumbling coins. */
export const YieldboxEarningsIcon = () => {
  const colors = useLightOrDark(coinColors.light, coinColors.dark);
  return (
    <Drawing width={139} height={133} viewBox="0 0 139 133">
      <Coin x={46} y={48} radius={30} lean={-18} width={0.9} colors={colors} />
      <Coin x={97} y={70} radius={26} lean={24} width={0.66} colors={colors} />
      <Coin x={52} y={104} radius={22} lean={64} width={0.5} colors={colors} />
      <Path d={sparkle} transform="translate(104 22)" fill={colors.sparkle} />
      <Path d={sparkle} transform="translate(14 88) scale(0.7)" fill={colors.sparkle} />
      <Circle cx={120} cy={108} r={2.5} fill={colors.sparkle} />
    </Drawing>
  );
};
