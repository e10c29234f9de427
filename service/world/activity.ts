// One list of everything that happened to an investor's money, from which all activity lists are made.
import type { ExternalActivityCategory, RecentActivityItemStatus } from '../../src/graphql/generated/schema.ts';
import { closeTime, dateOf, DAY } from './calendar.ts';
import { cents, holdingsOf, rowsOf, today, valueOf } from './portfolio.ts';
import type { Account, Moment, Movement, Rollover, World } from './types.ts';
import {
  dateOfStatus,
  directionOf,
  dollars,
  exactDollars,
  longDate,
  recurringTextsOf,
  shortDate,
  unbroken,
  titleOf,
} from './wording.ts';

export type ActivityKind = 'movement' | 'rebalance' | 'recurring' | 'rollover' | 'interest' | 'account';

export interface Activity {
  id: string;
  kind: ActivityKind;
  category: ExternalActivityCategory;
  accountId: string;
  title: string;
  detail: string;
  status: RecentActivityItemStatus;
  updated: Moment;
  strategies: string[];
  glyph: string;
  /** Money of a finished rollover that still waits in the cash. */
  investable?: boolean;
}

const looks: Record<Movement['kind'], [ExternalActivityCategory, string]> = {
  deposit: ['DEPOSIT_INVESTMENT', 'arrow-line-down'],
  exchange: ['DEPOSIT_INVESTMENT', 'chart-line-up'],
  withdrawal: ['WITHDRAWAL', 'arrow-line-up'],
  rebalance: ['REBALANCE', 'arrows-clockwise'],
  rollover: ['ROLLOVER', 'arrows-clockwise'],
  dividend: ['INTEREST_DIVIDEND', 'coins'],
  interest: ['INTEREST_DIVIDEND', 'coins'],
  fee: ['FEE', 'receipt'],
  reward: ['PROMO', 'gift'],
};

const fromMovement = (world: World, movement: Movement): Activity => {
  const [category, glyph] = looks[movement.kind];
  return {
    id: movement.kind === 'rebalance' ? movement.systemIntentId : movement.id,
    kind: movement.kind === 'rebalance' ? 'rebalance' : 'movement',
    category,
    accountId: movement.accountId,
    title: titleOf(movement),
    detail: `${directionOf(world, movement)} · ${dateOfStatus(movement)}`,
    status: movement.status,
    updated: movement.done ?? movement.created,
    strategies: [movement.from, ...movement.parts.map(({ strategy }) => strategy)],
    glyph,
  };
};

interface InterestPayment {
  id: string;
  accountId: string;
  amount: number;
  paid: Moment;
}

/** Interest is added every day; the list shows it by month. */
export const interestPayments = (world: World, accountId: string): InterestPayment[] => {
  const rows = rowsOf(world, holdingsOf(world, [accountId], ['cash']), 'all');
  const month = (time: Moment) => new Date(time).toISOString().slice(0, 7);
  const payments: InterestPayment[] = [];
  let before = 0;
  rows.forEach((row, place) => {
    const next = rows[place + 1];
    if (!next || month(next.time) === month(row.time)) return;
    const amount = cents(row.dollars - before);
    before = row.dollars;
    if (amount > 0)
      payments.push({ id: `interest-${accountId}-${month(row.time)}`, accountId, amount, paid: row.time });
  });
  return payments;
};

const fromInterest = ({ id, accountId, amount, paid }: InterestPayment): Activity => ({
  id,
  kind: 'interest',
  category: 'INTEREST_DIVIDEND',
  accountId,
  title: `${exactDollars(amount)} interest`,
  detail: shortDate(paid),
  status: 'Completed',
  updated: paid,
  strategies: ['cash'],
  glyph: 'coins',
});

/** Arrived, and still waiting in the cash to be invested. */
export const isInvestable = (world: World, { status, accountId, amount }: Rollover) =>
  status === 'Completed' && valueOf(world, accountId, 'cash') >= amount;

const fromRollover = (world: World, rollover: Rollover): Activity => {
  const { id, accountId, provider, amount, status, created, due } = rollover;
  const arrived = status === 'Completed';
  return {
    id,
    kind: 'rollover',
    category: 'ROLLOVER',
    accountId,
    title: `${dollars(amount)} rollover`,
    detail: `From ${provider} · ${arrived ? shortDate(due) : unbroken(`Expected ${shortDate(due)}`)}`,
    status,
    updated: arrived ? due : created,
    strategies: ['cash'],
    glyph: 'arrows-clockwise',
    investable: isInvestable(world, rollover),
  };
};

/** Transfers that will happen by themselves. */
export const upcoming = (world: World, accounts: Account[]): Activity[] =>
  world.recurring
    .filter(({ accountId, status }) => status === 'active' && accounts.some((entry) => entry.accountId === accountId))
    .map((transfer) => ({
      id: transfer.id,
      kind: 'recurring',
      category: 'DEPOSIT_INVESTMENT',
      accountId: transfer.accountId,
      ...recurringTextsOf(transfer),
      status: 'Upcoming',
      updated: transfer.nextRun,
      strategies: transfer.parts.map(({ strategy }) => strategy),
      glyph: 'repeat',
    }));

/** What has happened or is happening, the latest first. */
export const history = (world: World, accounts: Account[]): Activity[] => {
  const ids = new Set(accounts.map(({ accountId }) => accountId));
  const isOwn = ({ accountId }: { accountId: string }) => ids.has(accountId);
  const activities: Activity[] = [
    ...world.movements
      .filter((movement) => isOwn(movement) && movement.kind !== 'rollover')
      .map((m) => fromMovement(world, m)),
    ...world.rollovers.filter(isOwn).map((rollover) => fromRollover(world, rollover)),
    ...accounts.flatMap(({ accountId }) => interestPayments(world, accountId).map(fromInterest)),
    ...accounts.map(({ accountId, label, opened }): Activity => ({
      id: `opened-${accountId}`,
      kind: 'account',
      category: 'ACCOUNT',
      accountId,
      title: `${label} opened`,
      detail: longDate(opened),
      status: 'Completed',
      updated: opened,
      strategies: [],
      glyph: 'user',
    })),
  ];
  return activities.toSorted((a, b) => b.updated - a.updated);
};

const RECENT_DAYS = 5;

const ownDoing = ({ kind, category }: Activity) => kind !== 'interest' && kind !== 'account' && category !== 'PROMO';

/**
 * Money on its way, and what arrived in the last days. Only what the investor has done themselves: the app finds there
 * what became of a deposit.
 */
export const recent = (world: World, accounts: Account[]) => {
  const since = closeTime(Math.max(0, today(world) - RECENT_DAYS));
  return [
    ...history(world, accounts).filter((a) => ownDoing(a) && (a.status === 'Pending' || a.updated > since)),
    ...upcoming(world, accounts),
  ];
};

export const daysAgo = (world: World, days: number) => new Date(dateOf(today(world)) - days * DAY);
