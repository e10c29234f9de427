import { addDays, format, startOfToday } from 'date-fns';

import { readDate } from '../../../core/format/readDate';
import type { WithdrawDestination } from './flowState';

export type Hold = { inHold?: boolean | null; availableToWithdraw?: number | null; holdExpiration?: string | null };

type Paid = { characteristics?: { withdrawalFrequency?: string | null } | null };

const toCash = [2, 3] as const;
const toBank = [3, 5] as const;
const afterHold = [0, 2] as const;

/** Text that says when the money is expected. */
export const getTimingLabel = (
  strategy: Paid | undefined,
  { type }: Pick<WithdrawDestination, 'type'>,
  hold?: Hold | null,
) => {
  if ((strategy?.characteristics?.withdrawalFrequency ?? 'Daily') !== 'Daily') return 'Quarterly';
  const expiration = hold?.inHold ? hold.holdExpiration : undefined;
  const start = expiration ? readDate(expiration) : startOfToday();
  const days = expiration ? afterHold : type === 'cash' ? toCash : toBank;
  return days.map((count) => format(addDays(start, count), 'MMM d')).join(' - ');
};
