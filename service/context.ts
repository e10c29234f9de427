import type { Backend } from './backend.ts';
import { Refusal } from './world/refusal.ts';
import type { Account, Investor, World } from './world/types.ts';

/** Data about the current request for resolvers and routes. */
export interface Context {
  backend: Backend;
  world: World;
  /** Undefined without a log-in. */
  investor?: Investor;
  /** Reads a header of the request by its lower-case name. */
  header: (name: string) => string | undefined;
}

/** Value of a feature flag for this investor. */
export const flagFor = ({ backend, investor }: Pick<Context, 'backend' | 'investor'>, key: string) =>
  investor?.flags[key] ?? backend.flags[key];

export const signedIn = ({ investor }: Context): Investor => {
  if (!investor) throw new Refusal('Please log in again.', 'UNAUTHENTICATED');
  return investor;
};

/** Includes closed accounts, because their history stays readable. */
export const accountsOf = (context: Context): Account[] => {
  const { userId } = signedIn(context);
  return context.world.accounts.filter((account) => account.userId === userId);
};

/** Accounts that can be chosen. Excludes closed ones. */
export const openAccountsOf = (context: Context) => accountsOf(context).filter(({ closed }) => !closed);

export const foundOrRefuse = <T>(thing: T | undefined, name: string): T => {
  if (!thing) throw new Refusal(`We could not find that ${name}.`, 'NOT_FOUND');
  return thing;
};

/** Account of the signed-in investor. Throws for accounts of others, as if they didn't exist. */
export const ownAccount = (context: Context, accountId: string | null | undefined): Account => {
  const account = accountsOf(context).find((entry) => entry.accountId === accountId);
  return foundOrRefuse(account, 'account');
};

/** Filters a list to entries of the investor's own accounts. */
export const ownAmong = <T extends { accountId: string }>(context: Context, things: T[]): T[] => {
  const ids = new Set(accountsOf(context).map(({ accountId }) => accountId));
  return things.filter(({ accountId }) => ids.has(accountId));
};
