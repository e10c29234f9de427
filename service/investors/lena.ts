/*
 * Describes an investor with three accounts, of which L3 has neither a bank nor a deposit. The
 * begin step tops L1 up to a fixed total and then gives L3 a more modest profile.
 */
import { ownerOf } from '../world/accounts.ts';
import type { DemoInvestor } from '../world/demoInvestor.ts';
import { accountTotal, cents, today } from '../world/portfolio.ts';
import { newMovement, settle } from '../world/settlement.ts';

/**
 * The total that L1 has after the start, whatever its earlier deposits are worth by then.
 */
const INDIVIDUAL_TOTAL = 1_284_300.55;

export const investor: DemoInvestor = {
  purpose: 'three accounts to close, one of them empty, and documents of three years; the PIN 2468',
  person: {
    userId: 'lena',
    email: 'lena@example.com',
    firstName: 'Lena',
    middleName: 'Marie',
    lastName: 'Hoffmann',
    phone: '5554567812',
    birthday: '09/14/1974',
    ssnLast4: '3141',
    pin: '2468',
    address: { line1: '88 Harbor View Road', line2: 'Apt 12', city: 'Portland', state: 'ME', zipCode: '04101' },
    flags: { velor2: true, 'pending-upcoming-transactions': true },
  },
  accounts: [
    { accountId: 'L1', type: 'individual', label: 'Individual', opened: '2024-03-04' },
    { accountId: 'L2', type: 'ira_roth', label: 'Roth IRA', opened: '2024-06-10' },
    { accountId: 'L3', type: 'ira_traditional', label: 'Traditional IRA', opened: '2025-11-03' },
  ],
  banks: [
    {
      id: 'bank-L1',
      accountId: 'L1',
      label: 'Casco Bay Mutual Savings and Seafarers’ Cooperative Checking',
      lastDigits: '7720',
      balance: 400_000,
    },
    { id: 'bank-L2', accountId: 'L2', label: 'Harbor Checking', lastDigits: '1158' },
  ],
  deposits: [
    ['L1', '2024-03-06', { corestone: 500_000, cash: 40_000 }],
    ['L1', '2025-02-11', { corestone: 170_000 }],
    ['L1', '2025-10-07', { steadyline: 60_000 }],
    ['L2', '2024-06-12', { steadyline: 6500 }],
    ['L2', '2025-03-18', { steadyline: 4000 }],
    ['L2', '2026-02-03', { steadyline: 1500 }],
  ],
  begin: (world) => {
    // The gap depends on the account's value, so it is computed: at 1,000,000 it would be
    // 284,300.55. The value must be below the target, or the deposit would not be positive.
    const missing = cents(INDIVIDUAL_TOTAL - accountTotal(world, 'L1'));
    const deposit = newMovement(world, {
      accountId: 'L1',
      kind: 'deposit',
      from: 'bank-L1',
      to: 'strategies',
      amount: missing,
      due: world.now,
      parts: [{ strategy: 'cash', amount: missing, percent: 1 }],
    });
    world.movements.push(deposit);
    // Settles the deposit at once, on the world's current day, so that it counts toward the total
    // from the start.
    settle(world, deposit, today(world));

    // A cautious profile for a small amount of money.
    const cautious = ownerOf(world, 'L3')!.profiles.find(({ accountId }) => accountId === 'L3')!;
    // Overwrites three answers and keeps the rest of the profile.
    Object.assign(cautious.answers, { income: 'lt50K', preTaxIncome: 31_500, netWorth: 'lt50K' });
  },
};
