import type { KeyboardTypeOptions, ReturnKeyTypeOptions } from 'react-native';

import { numberFormat } from '../../../core/format/numberFormat';
import type { InputType } from '../../../graphql/generated/schema';
import { ownValue } from '../../../utils/json';

type Format = (text: string) => string | number;

/** Adds commas to whole dollars and keeps typed cents, so that the amount doesn't change during editing. */
export const formatCurrency: Format = (text) => {
  const typed = text.replace(/[$,]/g, '');
  const cents = /^[^1-9.]*\.(\d{0,2})/.exec(typed);
  if (cents) return `$0.${cents[1]}`;
  const [, dollars, rest = ''] = /([1-9]\d*)(\.\d{0,2})?/.exec(typed) ?? [];
  return dollars ? `$${numberFormat.formatWithCommas(Number(dollars), 0)}${rest}` : '';
};

export const formatSSN: Format = (text) => {
  const digits = text.replace(/\D/g, '');
  return [digits.slice(0, 3), digits.slice(3, 5), digits.slice(5, 9)].filter(Boolean).join('-');
};

/** Keeps a trailing slash, whether typed or left after deleting. */
export const formatDate: Format = (text) => {
  if (text.endsWith('/')) return text;
  const typed = text.replaceAll('/', '');
  return [typed.slice(0, 2), typed.slice(2, 4), typed.slice(4)].filter(Boolean).join('/');
};

const formatNumber: Format = (text) => {
  const number = Number(text);
  return Number.isFinite(number) && number !== 0 ? number : '';
};

type Kind = {
  keyboardType: KeyboardTypeOptions;
  returnKeyType?: ReturnKeyTypeOptions;
  maxLength?: number;
  isSecure?: boolean;
  format?: Format;
  /** Error message for an invalid answer. */
  refusal: string;
};

const kinds: Record<InputType, Kind> = {
  CURRENCY: {
    keyboardType: 'decimal-pad',
    returnKeyType: 'done',
    format: formatCurrency,
    refusal: 'Please enter a valid amount',
  },
  DATE: {
    keyboardType: 'number-pad',
    returnKeyType: 'done',
    maxLength: 10,
    format: formatDate,
    refusal: 'Please enter a valid date: month, day and year',
  },
  EMAIL: { keyboardType: 'email-address', refusal: 'Please enter a valid email address' },
  NUMBER: {
    keyboardType: 'number-pad',
    returnKeyType: 'done',
    format: formatNumber,
    refusal: 'Please enter a valid number',
  },
  PASSWORD: { keyboardType: 'visible-password', isSecure: true, refusal: 'Please enter a valid password' },
  PHONE: { keyboardType: 'phone-pad', refusal: 'Please enter a valid phone number' },
  SSN: {
    keyboardType: 'number-pad',
    returnKeyType: 'done',
    maxLength: 11,
    isSecure: true,
    format: formatSSN,
    refusal: 'Please enter all nine digits of your Social Security number',
  },
  TEXT: { keyboardType: 'default', refusal: 'Please check this answer' },
};

type Type = InputType | null | undefined;

/** Types unknown to this version are plain text. */
const kindOf = (type: Type) => (type && ownValue(kinds, type)) || kinds.TEXT;

export const getKeyboardType = (type: Type) => kindOf(type).keyboardType;
export const getReturnKeyType = (type: Type) => kindOf(type).returnKeyType;
export const getMaxLength = (type: Type) => kindOf(type).maxLength;
export const getIsSecureText = (type: Type) => kindOf(type).isSecure ?? false;
export const getRefusal = (type: Type) => kindOf(type).refusal;
export const formatInputValue = (type: Type, text: string) => kindOf(type).format?.(text) ?? text;
