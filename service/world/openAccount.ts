import { randomInt } from 'node:crypto';

import type { AccountType } from '../../src/graphql/generated/schema.ts';
import { newAccount } from './accounts.ts';
import { payGifts } from './gifts.ts';
import { newId } from './settlement.ts';
import type { Account, Investor, World } from './types.ts';

const labels: { [Type in AccountType]?: string } = {
  individual: 'Individual',
  ira_roth: 'Roth IRA',
  ira_traditional: 'Traditional IRA',
};

/**
 * Opens an account: active, empty, and there at once wherever accounts are listed. The financial profile of the investor
 * holds for it, too, unless other answers are given.
 */
export const openAccount = (
  world: World,
  investor: Investor,
  type: AccountType,
  answers: Record<string, unknown> = investor.profiles.find((profile) => profile.type === 'financial')?.answers ?? {},
): Account => {
  const { userId } = investor;
  const account = newAccount({
    accountId: newId('account'),
    userId,
    type,
    label: labels[type] ?? 'Account',
    number: `8VL${randomInt(10_000, 100_000)}`,
    opened: world.now,
    paysFees: true,
  });
  world.accounts.push(account);
  investor.profiles.push({
    id: `profile-${account.accountId}`,
    type: 'financial',
    accountId: account.accountId,
    updatedAt: new Date(world.now).toISOString(),
    answers: { ...answers },
  });
  investor.state = 'client';
  if (type === 'individual') payGifts(world, investor, account);
  return account;
};
