import type { Account, Investor, Moment, RecurringTransfer, World } from './types.ts';

/** It is active and allows everything. */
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

/** Nothing can be done with it any more; what happened in it can still be read. */
export const closeAccount = (account: Account, closedAt: Moment) => {
  const permissions = Object.fromEntries(Object.keys(account.permissions).map((name) => [name, false]));
  Object.assign(account, { active: false, closed: true, closedAt, permissions });
};

export const findAccount = (world: World, accountId: string) =>
  world.accounts.find((account) => account.accountId === accountId);

export const individualAccountOf = (world: World, { userId }: Investor) =>
  world.accounts.find((account) => account.userId === userId && account.type === 'individual' && account.active);

type Permission = keyof Account['permissions'];

/** What a restriction takes away, by its type. */
const withheld: Record<string, Permission[]> = {
  locked: ['canDeposit', 'canWithdraw', 'canLinkBank', 'canCloseAccount', 'canEditPersonalProfile'],
  no_deposit: ['canDeposit'],
  sell_only: ['canDeposit'],
  no_withdraw: ['canWithdraw'],
};

export const ownerOf = (world: World, accountId: string) => {
  const account = findAccount(world, accountId);
  return world.investors.find(({ userId }) => userId === account?.userId);
};

/** What an account allows now. A restriction without an account holds for all of its investor. */
export const permissionsOf = (world: World, { accountId, permissions }: Account): Account['permissions'] => {
  const restrictions = ownerOf(world, accountId)?.restrictions ?? [];
  const missing = restrictions
    .filter((entry) => (entry.accountId ?? accountId) === accountId)
    .flatMap(({ type }) => withheld[type] ?? []);
  return { ...permissions, ...Object.fromEntries(missing.map((name) => [name, false])) };
};

/** Who is invited to a deposit that repeats: nobody who has one, or whose accounts take none. */
export const canBeginHabit = ({ userId }: Investor, world: World) => {
  const accounts = world.accounts.filter((account) => account.userId === userId);
  const isTheirs = ({ accountId }: RecurringTransfer) => accounts.some((account) => account.accountId === accountId);
  return (
    accounts.some((account) => permissionsOf(world, account).canDeposit) &&
    !world.recurring.some((transfer) => transfer.status !== 'canceled' && isTheirs(transfer))
  );
};
