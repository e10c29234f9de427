/*
 * Sets up an investor with three kinds of account, two of whose facts depend on the current day.
 * Once the world holds her deposits, begin enlarges the first Corestone deposit until that holding
 * is worth a fixed sum, and moves her birthday so that her age stays just past a limit. Both steps
 * change the world's records in place.
 */
import { dateOf } from '../world/calendar.ts';
import type { DemoInvestor } from '../world/demoInvestor.ts';
import { priceOf } from '../world/market.ts';
import { cents, today, valueOf } from '../world/portfolio.ts';
import type { World } from '../world/types.ts';

const CORESTONE = 1_284_300.55;

/** Increases the first deposit so that Corestone reaches `CORESTONE` today. */
const raiseCorestone = (world: World) => {
  const missing = CORESTONE - valueOf(world, 'R1', 'corestone');
  // 'R1' has a single Corestone deposit, so this finds its entry. Entry and movement are raised
  // together, or the holding and the transfer behind it would disagree.
  const entry = world.entries.find(({ accountId, strategy }) => accountId === 'R1' && strategy === 'corestone')!;
  const movement = world.movements.find(({ id }) => id === entry.movementId)!;
  // The gap is closed at today's price but paid for at the price of the deposit's day. If 100,000
  // is missing, with prices of 125 today and 100 then, 800 units are added for 80,000 dollars.
  const units = missing / priceOf('corestone', today(world));
  const dollars = cents(units * priceOf('corestone', entry.day));
  entry.units += units;
  entry.dollars += dollars;
  // Raised before the parts are recalculated, because each percentage is a share of the new total.
  movement.amount = cents(movement.amount + dollars);
  movement.parts = movement.parts.map((part) => {
    const amount = part.strategy === 'corestone' ? cents(part.amount + dollars) : part.amount;
    return { ...part, amount, percent: amount / movement.amount };
  });
};

/** Birthday that made her old enough for penalty-free distributions two months ago, whatever the date. */
const birthdayIn = (world: World) => {
  const now = new Date(dateOf(today(world)));
  // Date.UTC carries a negative month into the year before: in March, 2 - 8 = -6 becomes July, 60
  // calendar years back, so she turned 59 and a half in January.
  const born = new Date(Date.UTC(now.getUTCFullYear() - 59, now.getUTCMonth() - 8, 10));
  return [born.getUTCMonth() + 1, born.getUTCDate(), born.getUTCFullYear()]
    .map((part) => String(part).padStart(2, '0'))
    .join('/');
};

export const investor: DemoInvestor = {
  purpose: 'withdrawals from every kind of account',
  person: {
    userId: 'ruth',
    email: 'ruth@example.com',
    firstName: 'Ruth',
    lastName: 'Lindqvist',
    phone: '5552224466',
    birthday: '07/10/1966',
    ssnLast4: '1357',
    yieldboxEnabled: true,
    hasAnsweredForYieldbox: true,
    address: { line1: '88 Orchard Road', line2: '', city: 'Burlington', state: 'VT', zipCode: '05401' },
  },
  accounts: [
    { accountId: 'R1', type: 'individual', label: 'Individual', opened: '2024-05-02', maximumBanks: 3 },
    { accountId: 'R2', type: 'ira_traditional', label: 'Traditional IRA', opened: '2024-09-05' },
    { accountId: 'R3', type: 'beneficiary_ira', label: 'Beneficiary IRA', opened: '2025-02-03' },
  ],
  banks: [
    { id: 'bank-R1', accountId: 'R1', label: 'Maple Checking', lastDigits: '3108' },
    {
      id: 'bank-R1-second',
      accountId: 'R1',
      label: 'First Cooperative Savings and Loan Association of Burlington',
      lastDigits: '7745',
      kind: 'savings',
    },
    { id: 'bank-R2', accountId: 'R2', label: 'Lakeshore Retirement Checking', lastDigits: '5520' },
  ],
  deposits: [
    ['R1', '2024-05-06', { corestone: 900_000, steadyline: 64_000, uplands: 60, cash: 18_250.4 }],
    ['R2', '2024-09-09', { 'velor-passive': 7000, cash: 900 }],
    ['R2', '2026-01-20', { 'velor-passive': 1500 }],
    ['R3', '2025-02-05', { corestone: 42_000, cash: 3100 }],
  ],
  rolledOver: ['R3'],
  begin: (world) => {
    raiseCorestone(world);
    // Replaces the fixed birthday given in the person record.
    world.investors.find(({ userId }) => userId === 'ruth')!.birthday = birthdayIn(world);
  },
};
