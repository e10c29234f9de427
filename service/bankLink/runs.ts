import { randomBytes } from 'node:crypto';

import { type Context, signedIn } from '../context.ts';
import { Refusal } from '../world/refusal.ts';
import type { Bank } from '../world/types.ts';

/** Account selected in the link window. */
export type SelectedAccount = Pick<Bank, 'label' | 'lastDigits' | 'kind' | 'verification'> & { id: string };

/** Purpose and progress of a link token. A token is valid for one investor, one purpose and one success. */
export interface LinkRun {
  token: string;
  userId: string;
  purpose: 'add' | 'renew' | 'verify';
  /** Bank to renew or verify. */
  bankId?: string;
  isInstantOnly?: boolean;
  /** Set on success. */
  publicToken?: string;
  accounts: SelectedAccount[];
  isSpent?: boolean;
}

const newToken = (kind: string) => `${kind}-${randomBytes(12).toString('hex')}`;

export const startRun = (context: Context, run: Pick<LinkRun, 'purpose' | 'bankId' | 'isInstantOnly'>) => {
  const started: LinkRun = { ...run, token: newToken('link'), userId: signedIn(context).userId, accounts: [] };
  context.backend.linkRuns.push(started);
  return started.token;
};

/** Finds a run by its token, the only data that the link window has. */
export const findRun = ({ backend }: Context, token: unknown) => {
  const run = backend.linkRuns.find((entry) => entry.token === token);
  if (!run || run.publicToken) throw new Refusal('This page has expired. Please close it and try again.');
  return run;
};

export const completeRun = (run: LinkRun, accounts: SelectedAccount[] = []) => {
  run.accounts = accounts;
  run.publicToken = newToken('public');
  return run.publicToken;
};

/** Uses a successful run once, for its purpose. */
export const consumeRun = (context: Context, wanted: Partial<LinkRun>, change: (run: LinkRun) => Bank) => {
  const { userId } = signedIn(context);
  const run = context.backend.linkRuns.find(
    (entry) =>
      entry.publicToken &&
      !entry.isSpent &&
      Object.entries({ ...wanted, userId }).every(([field, value]) => entry[field as keyof LinkRun] === value),
  );
  if (!run) throw new Refusal('Your bank has not confirmed this. Please start again.');
  const bank = change(run);
  run.isSpent = true;
  return bank;
};
