import { LineDrawing } from '../../../../design/foundations/icons/LineDrawing';
import { DRAWING_SIZE, type DrawingName, drawings } from './drawings.data';

/** An illustration in the colours of the mode. */
export const Drawing = ({ name, size = DRAWING_SIZE }: { name: DrawingName; size?: number }) => (
  <LineDrawing shapes={drawings[name]} box={[DRAWING_SIZE, DRAWING_SIZE]} width={size} height={size} />
);
