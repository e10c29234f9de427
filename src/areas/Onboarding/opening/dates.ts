import { readTypedDate } from '../../../core/validation/birthday';

/** MMDDYYYY, as fields take it, of a stored date; nothing of anything else. */
export const toTypedDate = (stored?: string | null) => {
  const [, year, month, day] = /^(\d{4})-(\d\d)-(\d\d)$/.exec(stored ?? '') ?? [];
  return year ? `${month}${day}${year}` : '';
};

/** As pages show a stored date. */
export const showDate = (stored: string) => {
  const [year, month, day] = stored.split('-');
  return [month, day, year].filter(Boolean).join(' / ');
};

/** What is known of the day on which a visa expires, while it is typed. It must still be to come. */
export const checkExpiry = (typed: string) => {
  const date = readTypedDate(typed);
  return {
    isComplete: typed.length === 8,
    isValid: date !== undefined,
    isLater: date !== undefined && date > new Date(),
  };
};
