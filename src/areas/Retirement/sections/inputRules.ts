import { mask } from '../../../core/format/mask';
import { throwErrorSafe } from '../../../core/reporting/errors';
import type { SectionOf } from '../pages/page';

type Row = SectionOf<'InputRow'>;

/** Field for the owner's name of the external account. Any text that isn't empty is valid. */
export const NAME = 'rolloverNameOnAccount';

export const formatTextInput = ({ inputValidation }: Row, typed: string) =>
  inputValidation?.maskFormat ? mask(inputValidation.maskFormat, typed.toUpperCase()) : typed;

const patterns = new Map<string, RegExp | null>();

/** An invalid pattern from the service is reported, and the field accepts any text. */
const patternOf = (regex: string) => {
  const cached = patterns.get(regex);
  if (cached !== undefined) return cached;
  let pattern: RegExp | null = null;
  try {
    pattern = new RegExp(regex);
  } catch {
    throwErrorSafe(new Error('The pattern of an input row is invalid'));
  }
  patterns.set(regex, pattern);
  return pattern;
};

export const isValidInput = ({ id, inputValidation }: Row, text: string) => {
  if (id === NAME) return text.trim() !== '';
  return !inputValidation?.regex || (patternOf(inputValidation.regex)?.test(text) ?? true);
};
