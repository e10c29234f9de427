export type Mask = (text: string) => { raw: string; formatted: string };

/** Adds the separator after each complete group except the last. */
export const makeTextMasker = (groups: number[], separator: string): Mask => {
  const ends = new Set<number>();
  const total = groups.reduce((end, length) => {
    if (end) ends.add(end);
    return end + length;
  }, 0);
  return (text) => {
    const raw = text.slice(0, total);
    const formatted = Array.from(raw, (character, index) => character + (ends.has(index + 1) ? separator : '')).join(
      '',
    );
    return { raw, formatted };
  };
};

const wholeDollars = (text: string) => {
  const digits = /^[\d,]*$/.test(text) ? text.replaceAll(',', '').replace(/^0+(?=\d)/, '') : '';
  return `$${(digits || '0').replace(/\B(?=(\d{3})+$)/g, ',')}`;
};

const oneMore = (digits: string) => String(BigInt(digits.replaceAll(',', '') || '0') + 1n);

/** Keeps two decimals. A third one is rounded, even up to whole dollars. */
export const formatMoney: Mask = (text) => {
  const point = text.indexOf('.');
  if (point < 0) return { raw: text, formatted: text && wholeDollars(text) };
  let whole = text.slice(0, point);
  let fraction = text.slice(point + 1);
  if (fraction.length > 1) {
    const decimals = fraction.replace(/\D/g, '').padEnd(3, '0');
    const cents = Number(decimals.slice(0, 2)) + (Number(decimals[2]) >= 5 ? 1 : 0);
    if (cents === 100 && /^[\d,]*$/.test(whole)) whole = oneMore(whole);
    fraction = String(cents % 100).padStart(2, '0');
  }
  return { raw: `${whole}.${fraction}`, formatted: `${wholeDollars(whole)}.${fraction}` };
};

/** Returns an error message, or an empty string if the text is valid. */
export type Validator = (text: string) => string;

const checked =
  (isValid: (text: string) => boolean, message: string): Validator =>
  (text) =>
    isValid(text) ? '' : message;

export const validateSSN = checked((text) => /\d{9}/.test(text), 'Please enter a 9 digit Social Security Number');
export const validateDOB = checked((text) => /\d{8}/.test(text), 'Please enter 8 digit DOB in the format MM DD YYYY');
export const validatePhoneNumber = checked((text) => /\d{10}/.test(text), 'Please enter a 10 digit phone number');
export const validateMoney = checked(
  (text) => text.trim() !== '' && Number.isFinite(Number(text.replaceAll(',', ''))),
  'Please enter a valid number',
);
