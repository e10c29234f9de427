/** An amount of dollars and how it is shown: right after a point, or a zero behind it, as it was typed. */
export type TypedAmount = { amount: number; amountFormatted: string };

const dollars = new Intl.NumberFormat('en-US', {
  style: 'currency',
  currency: 'USD',
  minimumFractionDigits: 0,
  maximumFractionDigits: 2,
});

export const formatNumber = (value: number) => dollars.format(value);

export const numberFromFormatted = (text: string) => Number.parseFloat(text.replaceAll(/[$,\s]/g, '')) || 0;

const hasPoint = (text: string) => text.includes('.');

/** What a key makes of the amount; nothing when that key can't follow. */
export const addCharacterTo = ({ amount, amountFormatted }: TypedAmount, character: string): TypedAmount | null => {
  if (amount === 0 && (character === '.' || character === '0')) return null;
  if (hasPoint(amountFormatted) && character === '.') return null;
  if (amountFormatted.at(-3) === '.') return null;
  const typed = amountFormatted + character;
  const next = numberFromFormatted(typed);
  const staysAsTyped = character === '.' || (character === '0' && hasPoint(amountFormatted));
  return { amount: next, amountFormatted: staysAsTyped ? typed : formatNumber(next) };
};

export const removeCharacterFrom = ({ amount, amountFormatted }: TypedAmount): TypedAmount | null => {
  if (amount === 0) return null;
  const left = amountFormatted.slice(0, -1);
  const next = numberFromFormatted(left);
  const staysAsTyped = left.endsWith('.') || (hasPoint(left) && left.endsWith('0'));
  return { amount: next, amountFormatted: staysAsTyped ? left : formatNumber(next) };
};
