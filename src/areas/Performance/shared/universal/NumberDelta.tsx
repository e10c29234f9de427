import type { ComponentType } from 'react';

import { VelorIcon } from '../../../../design/foundations/icons/VelorIcon';
import { Row } from '../../../../design/foundations/layout/Layout';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';
import { LabelledImage } from '../../../../design/widgets/basics/LabelledImage';

export type ChartText = ComponentType<
  Pick<React.ComponentProps<typeof VelorText.BodyTwo>, 'children' | 'color' | 'style'>
>;

interface NumberDeltaProps {
  value: number;
  displayText: string;
  TextComponent?: ChartText;
}

const gain = {
  name: 'up',
  Arrow: VelorIcon.ArrowUp,
  arrowColor: 'states.success',
  textColor: 'states.success',
} as const;
const loss = {
  name: 'down',
  Arrow: VelorIcon.ArrowDown,
  arrowColor: 'states.error',
  textColor: 'states.danger',
} as const;

/** Change with an arrow and a colour in place of its sign. */
export const NumberDelta = ({ value, displayText, TextComponent = VelorText.BodyTwo }: NumberDeltaProps) => {
  const { name, Arrow, arrowColor, textColor } = value >= 0 ? gain : loss;
  const color = useColor(arrowColor);
  return (
    <Row>
      <LabelledImage text={name} style={{ marginBottom: value >= 0 ? 0.5 : 0 }}>
        <Arrow width={10} height={10} fill={color} stroke={color} strokeWidth={0.4} />
      </LabelledImage>
      <Spacer.H spacing={1} />
      <TextComponent color={textColor} style={{ lineHeight: 16 }}>
        {displayText}
      </TextComponent>
    </Row>
  );
};
