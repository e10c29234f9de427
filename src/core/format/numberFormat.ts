// Amounts use the US format on every device.

/** Value times 10^places, without floating-point error. */
const shift = (value: number, places: number) => {
  const [digits, exponent = '0'] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
};

/** Rounds the decimal notation, halves up: 1.005 becomes 1.01. */
const roundWritten = (value: number, decimals: number) => shift(Math.round(shift(value, decimals)), -decimals);

/** Rounds the binary value: 1.005 is stored slightly lower, so it becomes 1.00. */
const roundStored = (value: number, decimals: number) => Number(value.toFixed(decimals));

const finite = (value: number) => (Number.isFinite(value) ? value : 0);

const write = (value: number, decimals: number, { unit = '', plus = false } = {}) => {
  const rounded = roundWritten(finite(value), decimals);
  const digits = Math.abs(rounded).toFixed(decimals);
  const sign = rounded < 0 ? '-' : plus && rounded > 0 ? '+' : '';
  return sign + unit + digits.replace(/\d(?=(\d{3})+(\.|$))/g, '$&,');
};

/** Formats support 0, 1 or 2 decimals. */
const shown = (decimals: number) => (decimals === 0 || decimals === 1 ? decimals : 2);

const scales = [
  [1e18, 'E'],
  [1e15, 'P'],
  [1e12, 'T'],
  [1e9, 'B'],
  [1e6, 'M'],
  [1e3, 'K'],
  [1, ''],
] as const;

const abbreviations = ['', 'k', 'm', 'b', 't'];

/** Parses a number or typed text and rounds it, halves up, to the precision that the service accepts. */
const toPrecision = (value: unknown, decimals: number) => {
  const power = 10 ** decimals;
  let number = 0;
  if (typeof value === 'number') number = value;
  if (typeof value === 'string') number = Number(value.replace(/\((.*)\)/, '-$1').replace(/[^-\d.]/g, ''));
  return Math.round(Number((number * power).toFixed(4))) / power || (Number.isNaN(number) ? Number.NaN : 0);
};

export const numberFormat = {
  /** `signed` adds a "+" to gains. */
  formatAsDollars: (value: number, decimals = 2, signed = false) =>
    write(roundStored(finite(value), decimals), shown(decimals), { unit: '$', plus: signed }),

  /** For a balance, which can be missing: an unknown one must not look like an empty account. */
  formatAsBalance: (value?: number | null) =>
    typeof value === 'number' && Number.isFinite(value) ? numberFormat.formatAsDollars(value) : '$---.--',

  formatAsPrettyDollars: (value: number, decimals = 2) => write(value, shown(decimals), { unit: '$' }),

  /** Takes a ratio. Decimals -1: none when the percentage is whole, otherwise one. */
  formatAsPercent: (ratio: number, decimals = 2, plusSign = true): string => {
    if (decimals === -1) {
      const isWhole = Number.isInteger(shift(roundStored(finite(ratio), 3), 2));
      return numberFormat.formatAsPercent(ratio, isWhole ? 0 : 1, plusSign);
    }
    const percent = shift(roundStored(finite(ratio), decimals + 2), 2);
    return `${plusSign && finite(ratio) >= 0 ? '+' : ''}${write(percent, shown(decimals))}%`;
  },

  formatWithCommas: (value: number, decimals = 0) => write(value, shown(decimals)),

  formatDollarsWithScale: (value: number, digits: number, useThousands: boolean) => {
    const scale = scales.find(([size, letter]) => value >= size && (useThousands || letter !== 'K'));
    if (!scale) return '$0';
    const text = (value / scale[0]).toFixed(digits);
    return `$${text.includes('.') ? text.replace(/\.?0+$/, '') : text}${scale[1]}`;
  },

  formatAsAbbreviated: (value?: number | null) => {
    if (!value) return '0';
    if (value < 1000) return value;
    let scale = Math.min(Math.floor(Math.log10(value) / 3), 4);
    // 999,950 and above round up to 1.0m.
    if (scale < 4 && roundWritten(shift(value, -3 * scale), 1) >= 1000) scale += 1;
    return roundWritten(shift(value, -3 * scale), 1).toFixed(1) + abbreviations[scale];
  },

  toValidValue: (value: unknown) => toPrecision(value, 2),

  toValidPercent: (value: unknown) => toPrecision(value, 4),

  getDecimals: (value: number, count: number) =>
    roundWritten(finite(value), count)
      .toFixed(count)
      .replace(/^[^.]*/, ''),

  getAfterDecimal: (value: number | string) => String(value).split('.')[1] ?? '',
};
