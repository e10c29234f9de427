/*
 * Turns the queried accounts into the dollar text for one option, either a single account's value
 * or the sum of all.
 */
import type { AccountOption } from '../../../core/accounts/records';
import { numberFormat } from '../../../core/format/numberFormat';

type ValuedAccount = { accountId: string; accountCapital?: { total?: number | null } | null };

const unknown = '$---.--';

/** Value of an option. The total is only shown when every account's value is known. */
export const getDisplayAcountValue = (
  accounts: readonly ValuedAccount[] | null | undefined,
  { accountId, accountType }: Pick<AccountOption, 'accountId' | 'accountType'>,
) => {
  const isSum = accountType === 'total';
  const counted = accounts?.filter((account) => isSum || account.accountId === accountId) ?? [];
  // NaN marks a missing total so that the next check rejects it. Zero is kept, as `??` replaces
  // only null and undefined.
  const totals = counted.map(({ accountCapital }) => accountCapital?.total ?? NaN);
  // The length must be checked too: `every` is true for an empty list, and `reduce` without a
  // start value would throw on it.
  if (!totals.length || !totals.every(Number.isFinite)) return unknown;
  const value = isSum ? numberFormat.toValidValue(totals.reduce((sum, total) => sum + total)) : totals[0]!;
  return numberFormat.formatAsDollars(value);
};
