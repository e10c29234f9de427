import { VelorIcon } from '../../../design/foundations/icons/VelorIcon';
import { LabelledImage } from '../../../design/widgets/basics/LabelledImage';
import type { Direction } from './shownChange';

const arrows = { up: VelorIcon.ArrowUp, down: VelorIcon.ArrowDown };

/** Arrow up for a gain, down for a loss. Both have the same colour. */
export const ChangeArrow = ({ direction, size }: { direction?: Direction; size: number }) => {
  if (!direction) return null;
  const Arrow = arrows[direction];
  return (
    <LabelledImage text={direction}>
      <Arrow width={size} height={size} colorSetting="text.secondary" />
    </LabelledImage>
  );
};
