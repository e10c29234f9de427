/*
 * Creates, closes and finds accounts, and works out what each one allows. An account stores its
 * own permissions, and `permissionsOf` takes away what the investor's restrictions forbid at each
 * call. The stored values stay as they are, so a lifted restriction needs no repair. Closing, by
 * contrast, overwrites them.
 */
import type { Account, Investor, Moment, RecurringTransfer, World } from './types.ts';

/** Active, with all permissions. */
export const newAccount = (fields: Omit<Account, 'active' | 'closed' | 'permissions'>): Account => ({
  ...fields,
  active: true,
  closed: false,
  permissions: {
    canDeposit: true,
    canWithdraw: true,
    canLinkBank: true,
    canCloseAccount: true,
    canEditPersonalProfile: true,
  },
});

/** Disables all actions. Past activity stays readable. */
export const closeAccount = (account: Account, closedAt: Moment) => {
  // Built from the account's own keys, so a newly added permission is turned off as well.
  const permissions = Object.fromEntries(Object.keys(account.permissions).map((name) => [name, false]));
  Object.assign(account, { active: false, closed: true, closedAt, permissions });
};

export const findAccount = (world: World, accountId: string) =>
  world.accounts.find((account) => account.accountId === accountId);

/**
 * Skips inactive accounts. If several fit, the first in the world's list wins.
 */
export const individualAccountOf = (world: World, { userId }: Investor) =>
  world.accounts.find((account) => account.userId === userId && account.type === 'individual' && account.active);

type Permission = keyof Account['permissions'];

/** Permissions removed by each type of restriction. */
const revokedPermissions: Record<string, Permission[]> = {
  locked: ['canDeposit', 'canWithdraw', 'canLinkBank', 'canCloseAccount', 'canEditPersonalProfile'],
  no_deposit: ['canDeposit'],
  sell_only: ['canDeposit'],
  no_withdraw: ['canWithdraw'],
};

export const ownerOf = (world: World, accountId: string) => {
  const account = findAccount(world, accountId);
  return world.investors.find(({ userId }) => userId === account?.userId);
};

/** Current permissions. A restriction without an account applies to all accounts of its investor. */
export const permissionsOf = (world: World, { accountId, permissions }: Account): Account['permissions'] => {
  // Restrictions can only take away. With `no_deposit` and `no_withdraw`, both permissions turn
  // false and the other three keep their stored values. An unknown type removes nothing.
  const restrictions = ownerOf(world, accountId)?.restrictions ?? [];
  const missing = restrictions
    .filter((entry) => (entry.accountId ?? accountId) === accountId)
    .flatMap(({ type }) => revokedPermissions[type] ?? []);
  return { ...permissions, ...Object.fromEntries(missing.map((name) => [name, false])) };
};

/** Whether to suggest a recurring deposit: they have none yet, and an account that accepts deposits. */
export const canStartRecurringDeposit = (
  { userId }: Investor,
  world: World,
  accounts = world.accounts.filter((account) => account.userId === userId),
) => {
  // If a caller passes fewer `accounts`, recurring transfers of the investor's other accounts do
  // not count. Canceled ones do not count either.
  const isTheirs = ({ accountId }: RecurringTransfer) => accounts.some((account) => account.accountId === accountId);
  return (
    accounts.some((account) => permissionsOf(world, account).canDeposit) &&
    !world.recurring.some((transfer) => transfer.status !== 'canceled' && isTheirs(transfer))
  );
};
