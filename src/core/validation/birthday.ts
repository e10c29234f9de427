import { differenceInYears, subYears } from 'date-fns';

export interface BirthdayValidation {
  isValidDate: boolean;
  oldEnough: boolean;
  isBelowMaxAge: boolean;
  age?: number;
  error?: string;
}

const MIN_AGE = 18;
const MAX_AGE = 120;

/** Parses MMDDYYYY as the start of that day. */
export const readTypedDate = (text: string) => {
  if (!/^[0-9]{8}$/.test(text)) return undefined;
  const [month, day, year] = [text.slice(0, 2), text.slice(2, 4), text.slice(4)].map(Number) as [
    number,
    number,
    number,
  ];
  const date = new Date(2000, 0, 1);
  date.setFullYear(year, month - 1, day);
  return date.getMonth() === month - 1 && date.getDate() === day ? date : undefined;
};

/** Parses a user record's birthday: MM/DD/YYYY or YYYY-MM-DD. */
export const readBirthday = (text?: string | null) => {
  const [first = '', ...others] = (text ?? '').split(/[/-]/);
  return readTypedDate((first.length === 4 ? [...others, first] : [first, ...others]).join(''));
};

const findError = ({ isValidDate, oldEnough, isBelowMaxAge }: BirthdayValidation) => {
  if (!isValidDate) return 'Please enter a valid date in MM/DD/YYYY format.';
  if (!oldEnough) return 'Sorry, you must be 18 years old to invest in Velor.';
  if (!isBelowMaxAge) {
    return 'You entered a birthday that would make you over 120 years old. Are you sure this is correct?';
  }
  return undefined;
};

export const validateBirthday = (text?: string | null): BirthdayValidation => {
  if (!text) return { isValidDate: false, oldEnough: false, isBelowMaxAge: false };
  const date = readTypedDate(text);
  const now = new Date();
  const age = date && differenceInYears(now, date);
  const checks = {
    isValidDate: date !== undefined,
    oldEnough: date !== undefined && date <= subYears(now, MIN_AGE),
    isBelowMaxAge: age !== undefined && age <= MAX_AGE,
    age,
  };
  return { ...checks, error: findError(checks) };
};
