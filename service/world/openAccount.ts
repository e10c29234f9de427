import { randomInt } from 'node:crypto';

import type { AccountType } from '../../src/graphql/generated/schema.ts';
import { newAccount } from './accounts.ts';
import { calendarDay, newYorkTime } from './calendar.ts';
import { payGifts } from './gifts.ts';
import { newId } from './settlement.ts';
import type { Account, Investor, Moment, World } from './types.ts';

const labels: { [Type in AccountType]?: string } = {
  individual: 'Individual',
  ira_roth: 'Roth IRA',
  ira_traditional: 'Traditional IRA',
};

const threeMonthsLater = (now: Moment) => {
  const date = new Date(calendarDay(now));
  return newYorkTime(date.setUTCMonth(date.getUTCMonth() + 3), 0);
};

/**
 * Opens an account: active, empty and listed at once. Copies the investor's financial profile unless other answers are
 * given. A returning investor pays no fees for three months.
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
  if (investor.state === 'churned') investor.feeWaivedUntil = threeMonthsLater(world.now);
  investor.state = 'client';
  if (type === 'individual') payGifts(world, investor, account);
  return account;
};
