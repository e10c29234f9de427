import Svg, { Path } from 'react-native-svg';

import { useColor } from '../../../../design/foundations/theme/colors';
import { DRAWING_SIZE, type DrawingName, drawings } from './drawings.data';

/** An illustration in the colours of the mode. */
export const Drawing = ({ name, size = DRAWING_SIZE }: { name: DrawingName; size?: number }) => {
  const inks = {
    ground: useColor('surface.accent'),
    paper: useColor('surface.Z0'),
    line: useColor('text.primary'),
    accent: useColor('accent.core'),
    faint: useColor('surface.divider'),
  };
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${DRAWING_SIZE} ${DRAWING_SIZE}`} aria-hidden>
      {drawings[name].map(({ d, fill, stroke, width }) => (
        <Path
          key={d}
          d={d}
          fill={fill ? inks[fill] : 'none'}
          stroke={stroke && inks[stroke]}
          strokeWidth={width}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ))}
    </Svg>
  );
};
