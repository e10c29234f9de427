import Svg, { Circle, Path, Rect } from 'react-native-svg';

import { useColor } from '../../../../design/foundations/theme/colors';

type Status = 'default' | 'uploading' | 'success';

const marks: Record<Status, string> = {
  default: 'M92 83V97M85 90H99',
  uploading: 'M92 97V84M86 89L92 83L98 89',
  success: 'M85 90L90 95L99 85',
};

/** Drawing of an identity document with its upload status. */
export const DocumentSvg = ({ status = 'default', width = 104 }: { status?: Status; width?: number }) => {
  const ground = useColor('surface.accent');
  const ink = useColor('accent.core');
  const page = useColor('surface.background');
  const done = useColor('states.success');
  return (
    <Svg width={width} height={width} viewBox="8 10 104 104" aria-hidden>
      <Rect x={8} y={14} width={92} height={76} rx={10} fill={ground} />
      <Circle cx={34} cy={42} r={9} fill={ink} />
      <Path d="M18 70A16 16 0 0 1 50 70Z" fill={ink} />
      <Path d="M60 38H86M60 50H86M60 62H76" stroke={ink} strokeWidth={4} strokeLinecap="round" />
      <Circle cx={92} cy={90} r={20} fill={page} />
      <Circle cx={92} cy={90} r={16} fill={status === 'success' ? done : ink} />
      <Path d={marks[status]} stroke={page} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" fill="none" />
    </Svg>
  );
};
