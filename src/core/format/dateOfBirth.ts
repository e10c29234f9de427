/** The digits of a typed date, month first. Browsers fill in a birthday with the year first. */
export const digitsOfDate = (text: string) => text.replace(/^(\d{4})-(\d\d)-(\d\d)$/, '$2$3$1').replace(/\D/g, '');

/** Cuts MMDDYYYY, as far as it was typed, into its parts. */
const partsOf = (raw: string) => [raw.slice(0, 2), raw.slice(2, 4), raw.slice(4, 8)] as const;

/** The date as it stands in the field while it is typed, month first. */
export const formatDateForDisplay = (text?: string | null) => {
  const raw = digitsOfDate(text ?? '');
  return { raw, formatted: partsOf(raw).filter(Boolean).join(' / ') };
};

/** MM/DD/YYYY of MMDDYYYY. */
export const formatDateForServer = (raw: string) => partsOf(raw).join('/');

/** YYYY-MM-DD of MMDDYYYY. */
export const formatDateYearFirst = (raw: string) => {
  const [month, day, year] = partsOf(raw);
  return `${year}-${month}-${day}`;
};
