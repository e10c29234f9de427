import type { Backend } from './backend.ts';
import { Refusal } from './world/refusal.ts';
import type { Account, Investor, World } from './world/types.ts';

/** What a resolver or route knows about the request it answers. */
export interface Context {
  backend: Backend;
  world: World;
  /** Undefined when nobody is signed in. */
  investor?: Investor;
  /** A header of the request, by its lower-case name. */
  header: (name: string) => string | undefined;
}

export const signedIn = ({ investor }: Context): Investor => {
  if (!investor) throw new Refusal('Please log in again.', 'UNAUTHENTICATED');
  return investor;
};

/** Also the closed ones, whose history can still be read. */
export const accountsOf = (context: Context): Account[] => {
  const { userId } = signedIn(context);
  return context.world.accounts.filter((account) => account.userId === userId);
};

/** Without those that were closed: what can be chosen, and what counts as theirs. */
export const openAccountsOf = (context: Context) => accountsOf(context).filter(({ closed }) => !closed);

export const found = <T>(thing: T | undefined, name: string): T => {
  if (!thing) throw new Refusal(`We could not find that ${name}.`, 'NOT_FOUND');
  return thing;
};

/** An account of the signed-in investor. Somebody else's counts as unknown. */
export const ownAccount = (context: Context, accountId: string | null | undefined): Account => {
  const account = accountsOf(context).find((entry) => entry.accountId === accountId);
  return found(account, 'account');
};

/** Those among some things that are in the investor's own accounts. */
export const ownAmong = <T extends { accountId: string }>(context: Context, things: T[]): T[] => {
  const ids = new Set(accountsOf(context).map(({ accountId }) => accountId));
  return things.filter(({ accountId }) => ids.has(accountId));
};
