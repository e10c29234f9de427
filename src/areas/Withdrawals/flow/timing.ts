import { addDays, format } from 'date-fns';

import { arrivalDays } from '../../../core/format/arrivalDays';
import { newYorkDay } from '../../../core/format/newYorkDay';
import { readDate } from '../../../core/format/readDate';
import type { WithdrawDestination } from './flowState';

export type Hold = { inHold?: boolean | null; availableToWithdraw?: number | null; holdExpiration?: string | null };

type Paid = { characteristics?: { withdrawalFrequency?: string | null } | null };

/** Text that says when the money is expected, counted from today in New York as the service does. */
export const getTimingLabel = (
  strategy: Paid | undefined,
  { type }: Pick<WithdrawDestination, 'type'>,
  hold?: Hold | null,
  now = new Date(),
) => {
  if ((strategy?.characteristics?.withdrawalFrequency ?? 'Daily') !== 'Daily') return 'Quarterly';
  const expiration = hold?.inHold ? hold.holdExpiration : undefined;
  const start = expiration ? readDate(expiration) : newYorkDay(now);
  return arrivalDays({ isToCash: type === 'cash', isHeld: Boolean(expiration) })
    .map((count) => format(addDays(start, count), 'MMM d'))
    .join(' - ');
};
