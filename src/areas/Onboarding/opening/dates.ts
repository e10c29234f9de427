import { readTypedDate } from '../../../core/validation/birthday';

/** Converts a stored date to MMDDYYYY for an input. Any other text gives an empty one. */
export const toTypedDate = (stored?: string | null) => {
  const [, year, month, day] = /^(\d{4})-(\d\d)-(\d\d)$/.exec(stored ?? '') ?? [];
  return year ? `${month}${day}${year}` : '';
};

/** Formats a stored date for display. */
export const showDate = (stored: string) => {
  const [year, month, day] = stored.split('-');
  return [month, day, year].filter(Boolean).join(' / ');
};

/** Checks a visa's expiry date while it is typed. It must be in the future. */
export const checkExpiry = (typed: string) => {
  const date = readTypedDate(typed);
  return {
    isComplete: typed.length === 8,
    isValid: date !== undefined,
    isLater: date !== undefined && date > new Date(),
  };
};
