import { Spacer } from '../../../design/foundations/layout/Spacer';
import { VelorText } from '../../../design/foundations/text/Text';
import type { ColorToken } from '../../../design/foundations/theme/palettes';
import { Announced } from '../../../design/widgets/feedback/Announced';

/** Error text below a field. */
export const Problem = ({ text = '', color }: { text?: string; color: ColorToken }) => (
  <Announced text={text}>
    {text ? (
      <>
        <Spacer.V spacing={2} />
        <VelorText.Caption color={color}>{text}</VelorText.Caption>
      </>
    ) : null}
  </Announced>
);
