import { calendarDay } from './calendar.ts';
import { isIra } from './contributions.ts';
import { Refusal } from './refusal.ts';
import type { Account, Investor, World } from './types.ts';

const EXCESS = 'EXCESS_CONTRIBUTION_REMOVAL_BEFORE_TAX_DEADLINE';

const parse = (birthday: string) => birthday.split('/').map(Number) as [month: number, day: number, year: number];

/** There is no tax penalty on IRA distributions from age 59½. */
const isOldEnough = ({ now }: World, { birthday }: Investor) => {
  const [month, day, year] = parse(birthday);
  return calendarDay(now) >= Date.UTC(year + 59, month - 1 + 6, day);
};

const allowedCodes = (world: World, investor: Investor, account: Account) => {
  if (account.type === 'beneficiary_ira') return ['DEATH', EXCESS];
  return isOldEnough(world, investor) ? ['NORMAL', EXCESS] : ['PREMATURE', EXCESS, 'cash'];
};

/** Only distributions from an IRA need a reason, which is reported to the tax office. */
export const checkDistribution = (
  world: World,
  investor: Investor,
  account: Account,
  { isToCash, code }: { isToCash: boolean; code?: string | null },
) => {
  if (!isIra(account) || isToCash) {
    if (code && !(isIra(account) && code === 'cash')) throw new Refusal('That is no distribution.');
    return;
  }
  if (!code) throw new Refusal('Please tell us why you are withdrawing from your IRA.');
  if (!allowedCodes(world, investor, account).includes(code)) {
    throw new Refusal('That reason does not fit this account.');
  }
};
