/*
 * Derives from Ada an investor with a very long list of movements, which a generator of weekday
 * deposits produces instead of a written table. Three accounts receive money daily, weekly or
 * every other weekday, one large deposit breaks the pattern, and a fourth account is already
 * closed. The begin step then adds what the tables don't hold: a split recurring transfer, a
 * returned deposit, a rebalance and a rollover.
 */
import { DAY } from '../world/calendar.ts';
import { type DemoInvestor, variantOf } from '../world/demoInvestor.ts';
import { newRollover } from '../world/rollovers.ts';
import { newMovement } from '../world/settlement.ts';
import { investor as ada } from './ada.ts';

type Deposits = NonNullable<DemoInvestor['deposits']>;

/** Deposits every `everyDays` weekdays, for more than two years. */
const regularly = (accountId: string, first: string, everyDays: number, dollars: Record<string, number>): Deposits => {
  const deposits: Deposits = [];
  let weekdays = 0;
  // The end date is exclusive. Dates without a time are parsed as UTC, which is why the weekday
  // and the date text are taken in UTC, too.
  for (let time = Date.parse(first); time < Date.parse('2026-03-12'); time += DAY) {
    const isWeekend = [0, 6].includes(new Date(time).getUTCDay());
    // A weekend day skips the counter, so only weekdays are counted. The first weekday has count 0
    // and gets a deposit: with 5, starting on Wednesday 2024-01-10, the counts 0, 5, 10 fall on
    // Wednesdays.
    if (isWeekend || weekdays++ % everyDays) continue;
    deposits.push([accountId, new Date(time).toISOString().slice(0, 10), dollars]);
  }
  return deposits;
};

/**
 * The amounts add up to 100, the amount of the recurring transfer of AH2, so dividing one by 100
 * gives its share: 60 becomes 0.6.
 */
const weekly = { 'velor-passive': 60, steadyline: 40 };
/**
 * On this day the daily deposit of AH1 is filtered out, and a single one of 1,284,300.55 over six
 * strategies takes its place.
 */
const LARGE = '2025-11-18';

/**
 * The withdrawals use the generator only for account and dates, hence its empty amounts; each
 * takes 60 in cash.
 */
export const investor: DemoInvestor = variantOf(ada, 'history', {
  purpose: 'more than a thousand movements, of all kinds',
  person: { yieldboxEnabled: true },
  accounts: [
    { accountId: 'AH1', type: 'individual', label: 'Individual', opened: '2024-01-05' },
    { accountId: 'AH2', type: 'ira_roth', label: 'Savings for the Years After All the Work', opened: '2024-01-05' },
    { accountId: 'AH3', type: 'individual', label: 'Cash Account', opened: '2024-01-05' },
    {
      accountId: 'AH4',
      type: 'ira_traditional',
      label: 'Traditional IRA',
      opened: '2024-02-01',
      closed: '2025-08-15',
    },
  ],
  banks: [
    { id: 'bank-AH1', accountId: 'AH1', label: 'Everyday Checking', lastDigits: '4821' },
    { id: 'bank-AH2', accountId: 'AH2', label: 'Everyday Checking', lastDigits: '4821' },
    { id: 'bank-AH3', accountId: 'AH3', label: 'Rainy Day Savings', lastDigits: '0937', kind: 'savings' },
    { id: 'bank-AH4', accountId: 'AH4', label: 'Everyday Checking', lastDigits: '4821' },
  ],
  deposits: [
    ...regularly('AH1', '2024-01-09', 1, { corestone: 15 }).filter(([, date]) => date !== LARGE),
    [
      'AH1',
      LARGE,
      {
        corestone: 500_000,
        steadyline: 400_000,
        uplands: 184_300.55,
        'velor-passive': 100_000,
        grovehouse: 60_000,
        coinvault: 40_000,
      },
    ],
    ...regularly('AH2', '2024-01-10', 5, weekly),
    ...regularly('AH3', '2024-01-09', 2, { cash: 40 }),
    ['AH4', '2024-02-06', { steadyline: 2500 }],
  ],
  withdrawals: regularly('AH3', '2024-03-05', 40, {}).map(([accountId, date]) => [accountId, date, 'cash', 60]),
  rolledOver: [],
  recurring: [
    {
      accountId: 'AH2',
      since: '2024-01-10',
      schedule: { style: 'interval', intervalCount: 1, dayOfWeek: 'Wednesday' },
      moves: { strategy: 'velor-passive', amount: 100 },
    },
  ],
  begin: (world, at) => {
    const owner = world.investors.find(({ userId }) => userId === 'ada-history')!;
    owner.yieldboxSince = at('2025-10-01');

    const transfer = world.recurring.find(({ accountId }) => accountId === 'AH2')!;
    // Replaces the single strategy from the table above with the same split as the weekly
    // deposits.
    transfer.parts = Object.entries(weekly).map(([strategy, amount]) => ({ strategy, amount, percent: amount / 100 }));
    // Ties the deposits of AH2 to the transfer, as if it had made them. They must be in the world
    // by now.
    for (const movement of world.movements) if (movement.accountId === 'AH2') movement.recurringId = transfer.id;

    // Fields after a spread replace those from newMovement, so the spread has to come first.
    world.movements.push(
      {
        ...newMovement(world, {
          accountId: 'AH1',
          kind: 'deposit',
          from: 'bank-AH1',
          to: 'strategies',
          amount: 2500,
          parts: [{ strategy: 'uplands', amount: 2500, percent: 1 }],
          due: at('2026-03-04'),
        }),
        id: 'AH1-returned',
        status: 'Issue',
        created: at('2026-03-02'),
        done: at('2026-03-05'),
      },
      {
        ...newMovement(world, {
          accountId: 'AH1',
          kind: 'rebalance',
          from: 'steadyline',
          to: 'strategies',
          amount: 20_000,
          parts: [
            { strategy: 'corestone', amount: 12_000, percent: 0.6 },
            { strategy: 'uplands', amount: 8000, percent: 0.4 },
          ],
        }),
        id: 'AH1-rebalance',
        systemIntentId: 'intent-AH1-rebalance',
      },
    );
    world.rollovers.push(
      newRollover(world, {
        id: 'roll-AH2',
        accountId: 'AH2',
        provider: 'Granite Retirement',
        amount: 6400,
        created: at('2026-03-11'),
      }),
    );
  },
});
