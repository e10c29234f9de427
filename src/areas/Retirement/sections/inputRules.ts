import { mask } from '../../../core/format/mask';
import { throwErrorSafe } from '../../../core/reporting/errors';
import type { SectionOf } from '../pages/page';

type Row = SectionOf<'InputRow'>;

/** Whose name stands on the outside account: any that isn't empty. */
export const NAME = 'rolloverNameOnAccount';

export const formatTextInput = ({ inputValidation }: Row, typed: string) =>
  inputValidation?.maskFormat ? mask(inputValidation.maskFormat, typed.toUpperCase()) : typed;

const patterns = new Map<string, RegExp | null>();

/** A pattern that can't be read stops nobody: the field then takes any text. */
const patternOf = (regex: string) => {
  const known = patterns.get(regex);
  if (known !== undefined) return known;
  let pattern: RegExp | null = null;
  try {
    pattern = new RegExp(regex);
  } catch {
    throwErrorSafe(new Error('The pattern of an input row can not be used'));
  }
  patterns.set(regex, pattern);
  return pattern;
};

export const isValidInput = ({ id, inputValidation }: Row, text: string) => {
  if (id === NAME) return text.trim() !== '';
  return !inputValidation?.regex || (patternOf(inputValidation.regex)?.test(text) ?? true);
};
