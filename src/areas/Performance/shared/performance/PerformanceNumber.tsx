import { DynamicIcons } from '../../../../design/foundations/icons/DynamicIcons';
import { Row } from '../../../../design/foundations/layout/Layout';
import { Spacer } from '../../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../../design/foundations/text/Text';
import { useColor } from '../../../../design/foundations/theme/colors';

interface PerformanceNumberProps {
  primaryValueText: string;
  secondaryValueText?: string | null;
  variant?: 'default' | 'number-up' | 'number-down';
}

const arrowStyles = {
  'number-up': { transform: [{ translateX: -4 }, { rotate: '-90deg' }] },
  'number-down': { transform: [{ translateX: -4 }, { rotate: '90deg' }] },
};

/** Change in dollars and as a percentage, with an arrow between them. */
export const PerformanceNumber = ({
  primaryValueText,
  secondaryValueText,
  variant = 'default',
}: PerformanceNumberProps) => {
  const token = variant === 'number-up' ? 'states.success' : 'text.secondary';
  const color = useColor(token);
  return (
    <Row>
      <VelorText.SubtitleTwo color={token}>{primaryValueText}</VelorText.SubtitleTwo>
      <Spacer.H spacing={2} />
      {secondaryValueText ? (
        <>
          {variant !== 'default' && (
            <DynamicIcons.ArrowForward width={16} height={16} color={color} style={arrowStyles[variant]} />
          )}
          <VelorText.SubtitleTwo color={token}>{secondaryValueText}</VelorText.SubtitleTwo>
        </>
      ) : null}
    </Row>
  );
};
