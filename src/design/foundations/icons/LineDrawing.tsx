/*
 * Draws an illustration from a list of paths whose colours are named by role and looked up in the
 * current theme. The box sets both the default size and the coordinate system, so a caller's width
 * or height scales the drawing without changing its paths.
 */
import { Path } from 'react-native-svg';

import { useColor } from '../theme/colors';
import { Drawing, type IconProps } from './Glyph';

export type Shape = {
  /**
   * Also serves as the React key, so two shapes in one drawing must not have the same path.
   */
  d: string;
  fill?: 'ground' | 'paper' | 'line' | 'accent' | 'faint';
  stroke?: Shape['fill'];
  width?: number;
};

type LineDrawingProps = IconProps & {
  /** Later shapes are drawn above earlier ones. */
  shapes: readonly Shape[];
  box: readonly [width: number, height: number];
};

/** An illustration in the theme's colours. Its default size is that of its box. */
export const LineDrawing = ({ shapes, box: [width, height], ...props }: LineDrawingProps) => {
  // All five colours are read on every render, whichever the shapes use, which keeps the hook
  // order constant.
  const inks = {
    ground: useColor('surface.accent'),
    paper: useColor('surface.Z0'),
    line: useColor('text.primary'),
    accent: useColor('accent.core'),
    faint: useColor('surface.divider'),
  };
  return (
    <Drawing width={width} height={height} viewBox={`0 0 ${width} ${height}`} {...props}>
      {shapes.map(({ d, fill, stroke, width: strokeWidth }) => (
        <Path
          key={d}
          d={d}
          fill={fill ? inks[fill] : 'none'}
          stroke={stroke && inks[stroke]}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ))}
    </Drawing>
  );
};
