import { numberFormat } from '../../../../core/format/numberFormat';

type Account = {
  cash?: number | null;
  accountCapital?: { strategyCapital?: { strategyKey: string; value?: number | null }[] | null } | null;
  strategies?: { strategyKey: string; pendingWithdrawals?: number | null }[] | null;
};

const findIn = <Entry extends { strategyKey: string }>(entries: Entry[] | null | undefined, key?: string | null) =>
  entries?.find(({ strategyKey }) => strategyKey === key);

const subtract = (dollars: number, less: number) => numberFormat.toValidValue(Math.max(0, dollars - less));

/** Amount that can still be withdrawn from a strategy or from cash, and the amount of pending withdrawals. */
export const getWithdrawable = (account: Account | null | undefined, strategyKey?: string | null) => {
  const total = findIn(account?.accountCapital?.strategyCapital, strategyKey)?.value ?? 0;
  if (strategyKey === 'cash') {
    const withdrawable = numberFormat.toValidValue(account?.cash ?? 0);
    return { withdrawable, pending: subtract(total, withdrawable) };
  }
  const pending = findIn(account?.strategies, strategyKey)?.pendingWithdrawals ?? 0;
  return { withdrawable: subtract(total, pending), pending };
};
