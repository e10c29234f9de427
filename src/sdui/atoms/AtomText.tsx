/*
 * Turns a text atom into the matching text component and colour token. A variant that the table
 * lacks is reported and drawn as BODY1, so the text stays readable.
 */
import { throwErrorSafe, UnreachableCaseError } from '../../core/reporting/errors';
import { VelorText } from '../../design/foundations/text/Text';
import type { ColorToken } from '../../design/foundations/theme/palettes';
import type { AtomTextColors, AtomTextVariants } from '../../graphql/generated/schema';
import { ownValue } from '../../utils/json';
import type { TextAtom } from './types';

const variants: Record<AtomTextVariants, typeof VelorText.BodyOne> = {
  BODY1: VelorText.BodyOne,
  BODY2: VelorText.BodyTwo,
  CAPTION: VelorText.Caption,
  EYEBROW: VelorText.Button,
  H1: VelorText.Heading1,
  H2: VelorText.Heading2,
  H3: VelorText.Heading3,
  SUBTITLE1: VelorText.SubtitleOne,
  SUBTITLE2: VelorText.SubtitleTwo,
};

const colors: Record<AtomTextColors, ColorToken> = {
  ACCENT: 'accent.core',
  PRIMARY: 'text.primary',
  SECONDARY: 'text.secondary',
  TERTIARY: 'text.tertiary',
  WARNING: 'text.issue',
};

export const AtomText = ({ section }: { section: TextAtom }) => {
  const { text, isCentered, color } = section;
  const variant = section.variant ?? 'BODY1';
  // An own-property check is needed because a name such as 'constructor' would otherwise be found
  // on the prototype.
  const isKnown = Object.hasOwn(variants, variant);
  if (!isKnown) throwErrorSafe(new UnreachableCaseError(variant));
  const Variant = variants[isKnown ? variant : 'BODY1'];
  // Applies only when the service sends no colour. For an unknown variant the sent colour is
  // dropped as well: 'H9' with 'WARNING' is drawn as a plain BODY1.
  const ownColor = variant === 'BODY2' ? 'text.secondary' : undefined;
  return (
    <Variant centered={isCentered ?? false} color={isKnown && color ? ownValue(colors, color) : ownColor}>
      {text}
    </Variant>
  );
};
