import { readDate } from './readDate';

const units = [
  ['year', 365 * 24 * 3600],
  ['month', 30 * 24 * 3600],
  ['day', 24 * 3600],
  ['hour', 3600],
  ['minute', 60],
  ['second', 1],
] as const;

/** Largest unit that fits, rounded down. */
const inWords = (seconds: number) => {
  const [unit, length] = units.find(([, least]) => seconds >= least) ?? ['second', 1];
  const count = Math.floor(seconds / length);
  // Twelve months of thirty days are slightly less than a year.
  if (unit === 'month' && count === 12) return '1 year';
  return `${count} ${unit}${count === 1 ? '' : 's'}`;
};

const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

const twoDigits = (value: number) => String(value % 100).padStart(2, '0');

/** Formats a date; a missing or invalid one becomes an empty string. */
const formatter = (write: (date: Date) => string) => (date?: string | number | Date | null) => {
  const read = readDate(date ?? '');
  return Number.isNaN(read.getTime()) ? '' : write(read);
};

const ago = (date: Date) => {
  const words = inWords((Date.now() - date.getTime()) / 1000);
  if (words.includes('second')) return 'just now';
  return `${words.replace(/^1 (?=hour)/, 'an ').replace(/^1 /, 'a ')} ago`;
};

export const dateFormat = {
  /** "03/05/24" */
  mmddyy: formatter((date) => [date.getMonth() + 1, date.getDate(), date.getFullYear()].map(twoDigits).join('/')),
  /** "03/24" */
  mmyy: formatter((date) => [date.getMonth() + 1, date.getFullYear()].map(twoDigits).join('/')),
  /** "Mar. 05" */
  monthAndDay: formatter((date) => `${months[date.getMonth()]}. ${twoDigits(date.getDate())}`),
  /** "Mar. 5, 2024" */
  monthDayYear: formatter((date) => `${months[date.getMonth()]}. ${date.getDate()}, ${date.getFullYear()}`),
  /** "Mar 05, 2024" */
  evenDate: formatter((date) => `${months[date.getMonth()]} ${twoDigits(date.getDate())}, ${date.getFullYear()}`),
  /** "Mar 5, 2024" */
  shortDate: formatter((date) => `${months[date.getMonth()]} ${date.getDate()}, ${date.getFullYear()}`),
  /** "5 minutes ago", "a day ago" */
  timeAgo: formatter(ago),
  /** "Today", or the time since, rounded down: "1 day ago" until two full days have passed. */
  readableDurationSince: (date: string | number | Date) => {
    const time = readDate(date);
    const now = new Date();
    if (time.toDateString() === now.toDateString()) return 'Today';
    const seconds = (now.getTime() - time.getTime()) / 1000;
    return seconds < 0 ? `in ${inWords(-seconds)}` : `${inWords(seconds)} ago`;
  },
};
