/** Digits of a typed date, month first. Browsers autofill a birthday with the year first. */
export const digitsOfDate = (text: string) => text.replace(/^(\d{4})-(\d\d)-(\d\d)$/, '$2$3$1').replace(/\D/g, '');

/** Splits MMDDYYYY, which may be incomplete, into month, day and year. */
const partsOf = (raw: string) => [raw.slice(0, 2), raw.slice(2, 4), raw.slice(4, 8)] as const;

/** Formats a partly typed date for its input: "MM / DD / YYYY". */
export const formatDateForDisplay = (text?: string | null) => {
  const raw = digitsOfDate(text ?? '');
  return { raw, formatted: partsOf(raw).filter(Boolean).join(' / ') };
};

/** MMDDYYYY to MM/DD/YYYY. */
export const formatDateForServer = (raw: string) => partsOf(raw).join('/');

/** MMDDYYYY to YYYY-MM-DD. */
export const formatDateYearFirst = (raw: string) => {
  const [month, day, year] = partsOf(raw);
  return `${year}-${month}-${day}`;
};
