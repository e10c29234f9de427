import { likeness } from '../world/demoInvestor.ts';
import { nextRunAfter, type Schedule } from '../world/schedules.ts';
import { investor as ben } from './ben.ts';

const weekly: Schedule = { style: 'interval', intervalCount: 1, dayOfWeek: 'Wednesday' };
const monthly: Schedule = { style: 'days', days: [1, 15] };

export const investor = likeness(ben, 'relink', {
  purpose: 'a bank whose link is broken',
  banks: [
    {
      id: 'bank-B1-relink',
      accountId: 'B1-relink',
      label: 'First Cooperative Savings and Loan of Upper Lakeshore County',
      lastDigits: '6610',
      balance: 1_284_300.55,
      linkStatus: 'authInvalid',
    },
  ],
  begin: (world, at) => {
    const common = {
      accountId: 'B1-relink',
      bankId: 'bank-B1-relink',
      status: 'active',
      created: at('2026-01-20'),
    } as const;
    world.recurring.push(
      {
        ...common,
        id: 'rec-B1-relink',
        amount: 250,
        parts: [{ strategy: 'corestone', amount: 250, percent: 1 }],
        schedule: weekly,
        nextRun: nextRunAfter(world.now, weekly),
      },
      {
        ...common,
        id: 'fill-B1-relink',
        amount: 0,
        levelfill: { min: 20_000, max: 20_000 },
        parts: [{ strategy: 'cash', amount: 0, percent: 1 }],
        schedule: monthly,
        nextRun: nextRunAfter(world.now, monthly),
      },
    );
  },
});
