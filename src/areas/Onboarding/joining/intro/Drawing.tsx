import { LineDrawing } from '../../../../design/foundations/icons/LineDrawing';
import { DRAWING_SIZE, type DrawingName, drawings } from './drawings.data';

/** Illustration in the colours of the theme. */
export const Drawing = ({ name, size = DRAWING_SIZE }: { name: DrawingName; size?: number }) => (
  <LineDrawing shapes={drawings[name]} box={[DRAWING_SIZE, DRAWING_SIZE]} width={size} height={size} />
);
