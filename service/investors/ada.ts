/*
 * Describes an investor with two individual accounts and a Roth IRA, whose deposits spread over
 * several strategies and almost two years. The tables hold what is regular; the begin step adds
 * single entries in particular states, namely an answered question, a pending deposit, a canceled
 * withdrawal, and one finished and one running rollover. Variants start from this object and
 * replace some of its fields, so a change here can reach them as well.
 */
import type { DemoInvestor } from '../world/demoInvestor.ts';
import { newRollover } from '../world/rollovers.ts';
import { newId, nextClose } from '../world/settlement.ts';

export const investor: DemoInvestor = {
  purpose: 'three accounts: the blended home',
  person: {
    userId: 'ada',
    earnsInterest: false,
    email: 'ada@example.com',
    firstName: 'Ada',
    lastName: 'Byron',
    phone: '5551234567',
    birthday: '01/31/1990',
    ssnLast4: '6789',
    flags: {
      'charting-ux-expandable-chart': true,
      'enable-native-buy-sell-footer-strategy-screen': true,
      'mivo-faqs-on-strategy-screen': true,
      'enable-referrals-bottom-section-in-articles': true,
    },
    address: { line1: '12 Analytical Way', line2: '', city: 'Portland', state: 'OR', zipCode: '97205' },
  },
  accounts: [
    { accountId: 'A1', type: 'individual', label: 'Individual', opened: '2024-05-02' },
    { accountId: 'A2', type: 'ira_roth', label: 'Roth IRA', opened: '2024-08-30' },
    { accountId: 'A3', type: 'individual', label: 'Cash Account', opened: '2025-03-28' },
  ],
  banks: [
    { id: 'bank-A1', accountId: 'A1', label: 'Everyday Checking', lastDigits: '4821' },
    { id: 'bank-A2', accountId: 'A2', label: 'Everyday Checking', lastDigits: '4821' },
    { id: 'bank-A3', accountId: 'A3', label: 'Rainy Day Savings', lastDigits: '0937', kind: 'savings' },
  ],
  deposits: [
    ['A1', '2024-05-06', { corestone: 9000, steadyline: 4000, cash: 600 }],
    ['A1', '2025-02-10', { corestone: 6000, uplands: 3500 }],
    ['A1', '2025-09-15', { coinvault: 1500 }],
    ['A2', '2024-09-03', { 'velor-passive': 7000 }],
    ['A2', '2026-01-20', { 'velor-passive': 2500, steadyline: 1000 }],
    ['A3', '2025-04-01', { cash: 12_000 }],
  ],
  rolledOver: ['A2'],
  recurring: [
    {
      accountId: 'A2',
      since: '2026-03-12',
      schedule: { style: 'interval', intervalCount: 1, dayOfWeek: 'Wednesday' },
      moves: { strategy: 'velor-passive', amount: 100 },
    },
  ],
  begin: (world, at) => {
    world.questions.push({
      id: 'ada-on-falls',
      userId: 'ada',
      text: 'Should I invest more when prices have fallen?',
      asked: at('2026-03-10'),
      answered: at('2026-03-11'),
    });
    // Both movements below spread these fields. The canceled one then sets a systemIntentId of its
    // own after the spread, so that the two don't count as one intent.
    const common = { accountId: 'A1', systemIntentId: newId('si') };
    // The pending deposit is due at the next close by the world's clock and has no done moment.
    // The canceled withdrawal has fixed dates: it was done on 2026-02-18, the day it was created
    // and one day before it was due.
    world.movements.push(
      {
        ...common,
        id: 'A1-pending',
        kind: 'deposit',
        from: 'bank-A1',
        to: 'strategies',
        amount: 500,
        parts: [{ strategy: 'corestone', amount: 500, percent: 1 }],
        status: 'Pending',
        created: at('2026-03-12'),
        due: nextClose(world),
      },
      {
        ...common,
        id: 'A1-canceled',
        systemIntentId: newId('si'),
        kind: 'withdrawal',
        from: 'steadyline',
        to: 'bank-A1',
        amount: 750,
        parts: [{ strategy: 'steadyline', amount: 750, percent: 1 }],
        status: 'Canceled',
        created: at('2026-02-18'),
        due: at('2026-02-19'),
        done: at('2026-02-18'),
      },
    );
    // The first rollover has an arrival, the second has none and is still under way. The 7000 of
    // the first equal the deposit into A2 on 2024-09-03, which lies between its creation and its
    // arrival, so change the two together.
    world.rollovers.push(
      newRollover(world, {
        id: 'roll-done',
        accountId: 'A2',
        provider: 'Granite Retirement',
        amount: 7000,
        created: at('2024-08-30'),
        arrived: at('2024-09-06'),
      }),
      newRollover(world, {
        id: 'roll-running',
        accountId: 'A2',
        provider: 'Lakeside Plans',
        amount: 8200,
        created: at('2026-03-11'),
      }),
    );
  },
};
