import { ownerOf } from '../world/accounts.ts';
import type { DemoInvestor } from '../world/demoInvestor.ts';
import { nextRunAfter, type Schedule } from '../world/schedules.ts';

const weekly: Schedule = { style: 'interval', intervalCount: 1, dayOfWeek: 'Monday' };
const monthly: Schedule = { style: 'days', days: [1] };

export const investor: DemoInvestor = {
  purpose: 'two IRAs',
  person: {
    userId: 'ivy',
    email: 'ivy@example.com',
    firstName: 'Ivy',
    lastName: 'Marsh',
    phone: '5552468101',
    birthday: '05/12/1981',
    ssnLast4: '2468',
    address: { line1: '70 Orchard Lane', line2: 'Apt 4', city: 'Salem', state: 'OR', zipCode: '97301' },
  },
  accounts: [
    { accountId: 'I1', type: 'individual', label: 'Individual', opened: '2024-11-04' },
    { accountId: 'I2', type: 'ira_roth', label: 'Roth IRA for the house by the lake, 2046', opened: '2025-01-13' },
    { accountId: 'I3', type: 'ira_traditional', label: 'Traditional IRA', opened: '2025-06-02' },
  ],
  banks: [
    { id: 'bank-I1', accountId: 'I1', label: 'ORCHARD COMMUNITY BANK', lastDigits: '1177' },
    { id: 'bank-I2', accountId: 'I2', label: 'ORCHARD COMMUNITY BANK', lastDigits: '1177' },
    { id: 'bank-I3', accountId: 'I3', label: 'Valley Savings', lastDigits: '3052', kind: 'savings' },
  ],
  deposits: [
    ['I1', '2024-11-05', { corestone: 6000, coinvault: 800 }],
    ['I2', '2025-01-14', { 'velor-passive': 3000, cash: 2500 }],
    ['I3', '2025-06-03', { steadyline: 2000 }],
  ],
  begin: (world, at) => {
    // Answers that nobody has looked at for four months.
    for (const profile of ownerOf(world, 'I1')!.profiles) {
      profile.updatedAt = new Date(at('2025-11-13')).toISOString();
      profile.answers = { ...profile.answers, existingAssets: {} };
    }
    const common = { accountId: 'I1', bankId: 'bank-I1', status: 'active', created: at('2026-01-12') } as const;
    world.recurring.push(
      {
        ...common,
        id: 'rec-I1',
        amount: 150,
        parts: [{ strategy: 'corestone', amount: 150, percent: 1 }],
        schedule: weekly,
        nextRun: nextRunAfter(world.now, weekly),
      },
      {
        ...common,
        id: 'fill-I1',
        amount: 0,
        levelfill: { min: 10_000, max: 10_000 },
        parts: [{ strategy: 'cash', amount: 0, percent: 1 }],
        schedule: monthly,
        nextRun: nextRunAfter(world.now, monthly),
      },
    );
  },
};
