import { formatDistanceToNowStrict, isToday } from 'date-fns';

import { readDate } from './readDate';

export const dateFormat = {
  /** "Today", else how long ago, rounded down: "1 day ago" until it is two. */
  readableDurationSince: (date: string | number | Date) => {
    const time = readDate(date);
    return isToday(time) ? 'Today' : formatDistanceToNowStrict(time, { addSuffix: true, roundingMethod: 'floor' });
  },
};
