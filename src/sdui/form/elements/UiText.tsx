import { VelorText } from '../../../design/foundations/text/Text';
import type { FormElementOf } from '../types';

export const UiText = ({ element: { text, style } }: { element: FormElementOf<'UiTextComponent'> }) => {
  switch (style) {
    case 'HEADING':
      return <VelorText.Heading2>{text}</VelorText.Heading2>;
    case 'BODY':
      return <VelorText.BodyOne color="text.secondary">{text}</VelorText.BodyOne>;
    case 'BODY_SMALL':
      return <VelorText.BodyTwo color="text.secondary">{text}</VelorText.BodyTwo>;
    default:
      return null;
  }
};
